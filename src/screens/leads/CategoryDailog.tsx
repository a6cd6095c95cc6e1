import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { ConfirmDialog } from './ConfirmDialog'
import { potentialCustomerApi } from './potentialCustomerApi'
import { useLeadSave } from './useLeadSave'

/** Unless a common category says otherwise. */
const MOST_LEADS = 100

/** Asks whether the ticked leads are to go on the user's own list, which takes only so many at a time. */
export function CategoryDailog() {
  const codes = useAppSelector(state => state.potentialCustomerState.listLeadCode)
  const [entry] = useCommon().listCommonByCode(AppConstants.COMMON_CODE.LIMIT_CUSTOMER_KHTN) ?? []
  const given = Number(entry?.value || MOST_LEADS)
  const limit = Number.isNaN(given) ? MOST_LEADS : given
  const rmCode = convertString(useAppUser().getBasiclUserLoginInfo()?.code)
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
