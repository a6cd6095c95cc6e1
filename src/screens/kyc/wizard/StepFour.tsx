/*
 * Loads the possible approvers for the customer, lets the user pick them and requests the KYC file
 * from the server. The record itself belongs to the parent, so the loaded flags, the prepared
 * record and the generated file all go back through `onChange`. Opening the page first drops an
 * outdated file, and a new one is only requested once the approvers pass validation. When the card
 * of a new file is laid out, the page scrolls down to it. One loading overlay covers generating,
 * loading and deleting.
 */
import { useRef } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { config } from '#/api/config'
import { handleException } from '#/api/createAppError'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { FormCard } from '#/components/cards/FormCard'
import { showToast } from '#/components/feedback/AppToastHost'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSave } from '#/components/feedback/useSave'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { approvalLevels } from '../approvalLevels'
import { kycApi } from '../kycApi'
import { prepareForKycFile, removeKycFile } from '../kycRecord'
import { type ChangeKyc, type FileId, KycFileType, type KycRecord } from '../kycTypes'
import { showErrorToast } from '../showErrorToast'
import { ApproverPickers } from './ApproverPickers'
import { createApproverOptions, filterByLevel } from './approverOptions'
import { ItemFile } from './ItemFile'
import { KycStyles } from './KycStyles'
import { validateApprovers } from './pageValidators'
import { useKycFiles } from './useKycFiles'

/** Last page of the wizard: the conclusion, the approvers and the generated KYC file. */
export function StepFour({ kycData, onChange }: { kycData: KycRecord; onChange: ChangeKyc }) {
  const { fileKycGen, isChanged, kycGeneral } = kycData
  const accountType = useAppSelector(state => state.kycSlice.customerInfo.systemInfo?.accountType ?? '')
  const { busy, save } = useSave()
  // The hook works with a list, so the single generated file is wrapped in one, which is empty as
  // long as there is no file.
  const generatedFile = useKycFiles(fileKycGen ? [fileKycGen] : [], () => onChange(removeKycFile))
  const page = useRef<ScrollView>(null)
  const shownFileId = useRef<FileId>(null)

  // If changes on earlier pages have made the KYC file outdated, delete it.
  useEffectOnce(() => {
    // The wizard mounts this page anew on each visit, so this check also runs after the user has
    // gone back, edited something and returned.
    if (!fileKycGen || !isChanged) return
    onChange(removeKycFile)
    // The record has already dropped the file, so the page doesn't wait for the server.
    // `fileKycGen` still holds the value from this render, which is why its id is available after
    // the change above.
    kycApi.deleteFile(fileKycGen.fileId).catch(handleException)
  })

  const { customerCode } = kycGeneral
  // Until the candidates arrive, `options` is an empty list and the pickers have nothing to offer.
  // The customer code and the account type are both in the key because the request depends on
  // them.
  const { data: options = [], ...candidates } = useLoad({
    key: ['kycApprovers', customerCode, accountType],
    // Candidates without an e-mail address are dropped here, so they count neither for the pickers
    // nor for the flags below.
    load: async () => createApproverOptions(await kycApi.getSMES(customerCode, accountType)),
    store: found => {
      // The first two entries of `approvalLevels` are matched by position, so reordering that list
      // would swap the two flags. For example, if the candidates only fit the second level,
      // `hasHead` is false and `hasDirector` is true. A level without `titleGroups` accepts every
      // candidate.
      const [hasHead, hasDirector] = approvalLevels.map(
        level => filterByLevel(level, found, accountType).length > 0,
      )
      // The candidates arrive later than the render that asked for them, so the flags are merged
      // into the latest record.
      onChange(record => ({ ...record, mustCheckTtPp: hasHead, mustCheckGdPgdCn: hasDirector }))
    },
  })

  const generate = () => {
    const error = validateApprovers(kycData, 'file')
    if (error) return showErrorToast(translate(error), 1500)
    // The same prepared record is stored and sent, so the wizard and the request agree on its
    // content.
    const record = prepareForKycFile(kycData)
    const showGenerateError = () =>
      showErrorToast(translate('kyc_gen_file_error', { mailbox: config.IT_SUPPORT_MAILBOX }))
    onChange(() => record)
    save({
      call: () => kycApi.requestGenFile(record),
      onError: showGenerateError,
      next: response => {
        // A response without an id is treated as a failure, because the id is needed later to
        // delete the file and to recognize it as new.
        if (!response.id) return showGenerateError()
        const file = {
          path: '',
          fileName: response.fileName,
          fileType: 'pdf',
          kycFileType: KycFileType.KYC_FILE,
          isPdf: true,
          fileId: response.id,
        }
        // Only the file is added to the latest record. Writing back `record` would undo changes
        // made since the request started.
        onChange(now => ({ ...now, fileKycGen: file }))
        showToast({ type: 'success_create', text1: translate('kyc_gen_file_success'), position: 'top' })
      },
    })
  }

  // Scroll only once for each file, because `onLayout` also runs when the window is resized.
  const showNewFile = () => {
    // With file 7, the first layout scrolls and stores 7, and a later resize stops here.
    // Generating file 8 makes the ids differ, so the page scrolls once more.
    if (!fileKycGen || shownFileId.current === fileKycGen.fileId) return
    shownFileId.current = fileKycGen.fileId
    page.current?.scrollToEnd()
  }

  return (
    <>
      <AppScrollView contentContainerStyle={KycStyles.page} ref={page} style={styles.page}>
        <FormCard title={translate('kyc_title_summary')}>
          <AppCheckBox
            onPress={() =>
              onChange(({ kycGeneral: general, ...record }) => ({
                ...record,
                kycGeneral: { ...general, isCheckedBusiness: !general.isCheckedBusiness },
              }))
            }
            status={kycGeneral.isCheckedBusiness ? 'checked' : 'unchecked'}
          >
            {translate('kyc_title_summary_confirm')}
          </AppCheckBox>
        </FormCard>
        <FormCard title={translate('kyc_select_approve_level')}>
          {!!candidates.errorString && (
            <AppViewWithErrorAndLoading
              errorString={candidates.errorString}
              retryPress={candidates.retryPress}
            />
          )}
          <ApproverPickers
            kycData={kycData}
            onChange={onChange}
            getOptions={level => filterByLevel(level, options, accountType)}
          />
        </FormCard>
        {fileKycGen && (
          <FormCard onLayout={showNewFile} title="Hồ sơ KYC">
            <ItemFile fileUploaded={fileKycGen} onDelete={() => generatedFile.remove(fileKycGen)} />
          </FormCard>
        )}
      </AppScrollView>
      <AppView style={styles.bar}>
        <AppButton icon="file-document-outline" mode="quiet" onPress={generate}>
          {translate('kyc_gen_file')}
        </AppButton>
      </AppView>
      <AppViewWithFullScreenLoading
        isLoading={busy || candidates.loading || generatedFile.isDeleting}
        textLoading={translate(generatedFile.isDeleting ? 'kyc_title_file_deleting' : 'kyc_processing')}
      />
    </>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'flex-end',
    backgroundColor: colors.white,
    borderTopLeftRadius: radii.card,
    borderTopRightRadius: radii.card,
    padding: spacing.md,
  },
  page: { flex: 1 },
})
