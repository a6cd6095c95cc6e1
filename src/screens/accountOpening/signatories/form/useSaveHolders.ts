/*
 * Takes the signatories of a form from validation to storage. Photos are uploaded first, then the
 * data is encrypted for the current user and sent, and the local photos are deleted last. After a
 * successful save, the signature is removed from the store and the list of signatories is fetched
 * again.
 */
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useSave } from '#/components/feedback/useSave'
import { deleteCopy } from '#/platform/files/files'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { aesHelper } from '#/utils/aesHelper'
import { AppConstants } from '#/utils/constants'
import { saleApi } from '../../saleApi'
import { removeSignature } from '../../saleUploadFileSlice'
import type { RoleHolder } from '../roleHolder'
import { fetchListIndetify } from '../selectRoleSlice'
import { getNationalityIsoCode } from './nationality'
import { uploadGttt } from './uploadGttt'
import { validateHolders } from './validateHolders'

const { fileType, keys } = AppConstants

/** File type of the identity document photos, by the signatory's role. */
const fileTypes = new Map<number | undefined, number>([
  [keys.legalRepresentative, fileType.CMT_LEGAL],
  [keys.authorizedRepresentative, fileType.CMT_AUTH_LEGAL],
  [keys.chiefAccountant, fileType.CMT_CHIEF_ACC],
  [keys.authorizedChiefAccountant, fileType.CMT_AUTH_CHIEF],
  [keys.accountant, fileType.CMT_ACCOUNTANT],
])

/** Validates and saves the signatories of a form, and then closes the form. */
export function useSaveHolders() {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  const userName = useAppUser().getBasiclUserLoginInfo()?.username ?? ''
  const id = useAppSelector(state => state.saleFlowState.account.id)

  const store = async (holders: RoleHolder[]) => {
    // The front photo decides: a signatory without one has nothing uploaded, and a back photo is
    // optional.
    const photographed = holders.filter(({ idFront }) => idFront)
    // Uploads run in parallel, and if one fails, the data is not sent. A role without an entry in
    // the map gets file type 0.
    await Promise.all(
      photographed.map(({ role, idFront, idBack }) =>
        uploadGttt({ fileType: fileTypes.get(role) ?? 0, data: { id, idFront, idBack } }),
      ),
    )
    if (holders.length === 0) return
    const encryptData = await aesHelper.encryptForUser(userName, holders.map(withCountry))
    await saleApi.identityPaper({ onBoardingAccountId: id, encryptData })
    // The originals are deleted only after both requests have succeeded, so a failed save can be
    // repeated with the same photos.
    for (const side of photographed.flatMap(({ idFront, idBack }) => [idFront, idBack])) {
      if (side) deleteCopy(side.uri)
    }
  }

  /** `shown` is the role whose tab is open. */
  const submitRoleHolders = (holders: RoleHolder[], shown: number) => {
    // A validation error ends the attempt before anything is uploaded.
    const error = validateHolders(holders, shown)
    if (error) return showDialog(errorDialog(error))
    save({
      call: () => store(holders),
      onSaved: () => {
        dispatch(removeSignature())
        dispatch(fetchListIndetify({ onBoardingAccountId: id }))
      },
    })
  }
  return { busy, submitRoleHolders }
}

/**
 * Only the legal representative gets a country code. It is undefined if the nationality matches no
 * known country name.
 */
const withCountry = (holder: RoleHolder): RoleHolder =>
  holder.role === keys.legalRepresentative
    ? { ...holder, isoCodeOfCountry: getNationalityIsoCode(holder) }
    : holder
