import { AppText } from '#/components/AppText'

export function App() {
  return <AppText size="header" boldOrLight="bold">Velquin CRM</AppText>
}
