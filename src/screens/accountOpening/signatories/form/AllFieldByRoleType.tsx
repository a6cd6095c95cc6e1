import { StyleSheet } from 'react-native'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { spacing } from '#/theme/tokens'
import { isAuthorized } from '../roleHolder'
import { AuthorizationInformation } from './AuthorizationInformation'
import { IdentityDocument } from './IdentityDocument'
import { IdentityDocumentInfo } from './IdentityDocumentInfo'
import { ServiceRegistrationInformation } from './ServiceRegistrationInformation'

/** All form fields of one signatory. */
export function AllFieldByRoleType({ role }: { role: number }) {
  return (
    <AppScrollView contentContainerStyle={styles.sections}>
      <IdentityDocument role={role} />
      <IdentityDocumentInfo role={role} />
      <ServiceRegistrationInformation role={role} />
      {isAuthorized({ role }) && <AuthorizationInformation role={role} />}
    </AppScrollView>
  )
}

const styles = StyleSheet.create({ sections: { gap: spacing.normal, paddingBottom: spacing.normal } })
