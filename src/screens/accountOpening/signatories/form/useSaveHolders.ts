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
import { checkHolders } from './validateHolders'

const { fileType, keys } = AppConstants

/** What the pictures of a role's identity paper are stored under. */
const kinds = new Map<number | undefined, number>([
  [keys.legalRepresentative, fileType.CMT_LEGAL],
  [keys.authorizedRepresentative, fileType.CMT_AUTH_LEGAL],
  [keys.chiefAccountant, fileType.CMT_CHIEF_ACC],
  [keys.authorizedChiefAccountant, fileType.CMT_AUTH_CHIEF],
  [keys.accountant, fileType.CMT_ACCOUNTANT],
])

/** Checks the holders of a page and stores them with the opening file; the form then closes. */
export function useSendHolders() {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  const userName = useAppUser().getBasiclUserLoginInfo()?.username ?? ''
  const id = useAppSelector(state => state.saleFlowState.account.id)

  const store = async (holders: RoleHolder[]) => {
    const photographed = holders.filter(({ idFront }) => idFront)
    await Promise.all(
      photographed.map(({ role, idFront, idBack }) =>
        uploadGttt({ fileType: kinds.get(role) ?? 0, data: { id, idFront, idBack } }),
      ),
    )
    if (holders.length === 0) return
    const encryptData = await aesHelper.encryptForUser(userName, holders.map(withCountry))
    await saleApi.identityPaper({ onBoardingAccountId: id, encryptData })
    for (const side of photographed.flatMap(({ idFront, idBack }) => [idFront, idBack])) {
      if (side) deleteCopy(side.uri)
    }
  }

  /** `shown` is the role whose fields are on the screen. */
  const submitRoleHolders = (holders: RoleHolder[], shown: number) => {
    const fault = checkHolders(holders, shown)
    if (fault) return showDialog(errorDialog(fault))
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

const withCountry = (holder: RoleHolder): RoleHolder =>
  holder.role === keys.legalRepresentative
    ? { ...holder, isoCodeOfCountry: getNationalityIsoCode(holder) }
    : holder
