/*
 * Checks the selection of leads and then shows one of three dialogs: nothing selected, too many
 * selected, or a question that starts the saving. The selection comes from the store, the limit
 * from the common data and the user's code from the session.
 */
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { ConfirmDialog } from './ConfirmDialog'
import { potentialCustomerApi } from './potentialCustomerApi'
import { useLeadSave } from './useLeadSave'

/** Maximum number of leads that can be added at once. Used if the server hasn't configured another limit. */
const MAX_LEADS = 100

/** Dialog that adds the selected leads to the user's own list. */
export function CategoryDailog() {
  const codes = useAppSelector(state => state.potentialCustomerState.listLeadCode)
  const [entry] = useCommon().listCommonByCode(AppConstants.COMMON_CODE.LIMIT_CUSTOMER_KHTN) ?? []
  // A missing or empty value is replaced before the conversion, and a text that isn't a number
  // after it. So "50" gives 50, while "abc" gives NaN and then 100.
  const configuredLimit = Number(entry?.value || MAX_LEADS)
  const limit = Number.isNaN(configuredLimit) ? MAX_LEADS : configuredLimit
  const rmCode = convertString(useAppUser().getBasiclUserLoginInfo()?.code)
  // This hook has to stay above the early returns, because React needs the same hooks in each
  // render.
  const { busy, save } = useLeadSave()

  if (codes.length === 0) {
    return <ConfirmDialog message="Chưa có KHTN nào được chọn" title={translate('Canh_bao')} />
  }
  if (codes.length > limit) {
    return (
      <ConfirmDialog
        message={`Không được phép chọn quá ${limit} KHTN vào danh mục`}
        title={translate('Canh_bao')}
      />
    )
  }
  return (
    <ConfirmDialog
      busy={busy}
      message="Bạn có chắc chắn muốn thêm KHTN vào danh mục?"
      onConfirm={() =>
        save(
          () => potentialCustomerApi.putCategoryDailog(rmCode, codes.map(Number)),
          translate('successful_listLeadCode'),
        )
      }
      title={translate('confirm_account')}
    />
  )
}
