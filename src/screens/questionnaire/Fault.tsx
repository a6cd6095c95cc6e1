import { AppHelperText } from '#/components/AppHelperText'

/** What is said about a missing answer, if anything. */
export function Fault({ text }: { text?: string }) {
  if (!text) return null
  return (
    <AppHelperText style={{ width: '100%' }} type="error">
      {text}
    </AppHelperText>
  )
}
