/*
 * Turns a request and its related data into a column of titled cards: company, registration,
 * permitted user, one card per bank card, and documents. It loads nothing and keeps no state, so
 * its callers must merge and supply the values themselves. The holder's details come from
 * `customer` and are repeated in every bank card's block, while serial, accounts and debit rate
 * come from the card itself.
 */
import { StyleSheet } from 'react-native'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { LabelledValues } from '#/components/cards/LabelledValues'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { spacing } from '#/theme/tokens'
import { formatMoment } from '#/utils/dates'
import { withCode } from '#/utils/withCode'
import { debitRates } from './debitRates'
import { releaserFacts } from './releaserFacts'
import { UploadImageItem } from './UploadImageItem'
import type {
  CardAccountRow,
  CardCustomerInfo,
  CardDocumentEntry,
  CardIdentificationRequest,
  CardReleaserUser,
  DisplayValues,
} from './upgradeCardTypes'

/**
 * Dates follow two rules. `registrationIssuedDate` is displayed as it comes, so the caller must
 * format it first, whereas `dateOfIssue` is formatted here and should be passed unformatted.
 */
type Props = {
  /** The company, its RM and the person who uses the bank cards. */
  customer: DisplayValues<Omit<CardCustomerInfo, 'listReleaser'>>
  /** The card-linking request, with its branch, campaign and fee waivers. */
  request: CardIdentificationRequest
  /**
   * Without it the card about the permitted user is still drawn, with `userId` undefined.
   */
  releaser?: DisplayValues<CardReleaserUser>
  /**
   * Null or undefined leaves out the bank card blocks altogether. The index in the title starts at
   * 1.
   */
  cards?: CardAccountRow[] | null
  /**
   * Null or undefined leaves an empty strip under the upload title. A document without an
   * `ecmFileId` uses its position as its React key.
   */
  documents?: CardDocumentEntry[] | null
}

/** Read-only summary of a card-linking request, for the wizard's last step and the detail screen. */
export function CardRequestSummary({ customer, request, releaser, cards, documents }: Props) {
  // A missing credit limit is passed on as 0, but a missing or zero fee waiver becomes blank. The
  // debit rate is looked up in `debitRates` by strict equality, so a `deductionRate` that matches
  // no key gives undefined instead of a text.
  return (
    <>
      <CompWrapper title="Thông tin doanh nghiệp">
        <LabelledValues
          columns={3}
          facts={{
            'Tên doanh nghiệp': customer.customerName,
            'Số giấy phép': customer.registrationNumber,
            'Ngày cấp': customer.registrationIssuedDate,
            'Nơi cấp': customer.registrationIssuedAddress,
            'Mã khách hàng': customer.customerCode,
            'Chi nhánh phát hành': withCode(request.branchCode, request.branchName),
          }}
        />
      </CompWrapper>
      <CompWrapper title="Thông tin đăng ký">
        <LabelledValues
          columns={3}
          facts={{
            'RM bán chính': withCode(customer.rmCode, customer.rmName),
            'Hạn mức tín dụng': request.lineOfCredit ?? 0,
            CTKD: request.campaign,
            'Miễn phí PH (%)': request.issuingFree || '',
            'Miễn phí TN (%)': request.annualFree || '',
          }}
        />
      </CompWrapper>
      <CompWrapper title="Phân quyền user xem thông tin thẻ (số thẻ - CVV)">
        <LabelledValues
          columns={3}
          facts={{ 'User xem thông tin thẻ': releaser?.userId, ...releaserFacts(releaser) }}
        />
      </CompWrapper>
      {cards?.map((card, index) => (
        <CompWrapper key={index} title={`Thông tin định danh thẻ (${index + 1})`}>
          <LabelledValues
            columns={3}
            facts={{
              'Số serial': card.cardSerial,
              'ID thẻ': card.cardId,
              'Tên người sử dụng thẻ': customer.cardUserName,
              'Số GTTT': customer.identificationNumber,
              'Ngày cấp': formatMoment(customer.dateOfIssue, 'DD/MM/YYYY'),
              'Nơi cấp': customer.placeOfIssue,
              'Số TKTT gắn thẻ': card.currentAccount,
              'Tài khoản trích nợ': card.paymentAccount,
              'Tỷ lệ trích nợ': debitRates.find(({ key }) => key === card.deductionRate)?.text,
              'Số điện thoại': customer.phoneNumber,
              Email: customer.email,
              'Địa chỉ liên hệ': customer.address,
              'Tên dập nổi trên thẻ': card.embossedName,
            }}
          />
        </CompWrapper>
      ))}
      <CompWrapper title="Upload hồ sơ">
        <HorizontalScroll contentContainerStyle={styles.documents} hasRoomForFocusRing>
          {documents?.map((item, index) => (
            <UploadImageItem index={index} item={item} key={item.ecmFileId ?? index} />
          ))}
        </HorizontalScroll>
      </CompWrapper>
    </>
  )
}

const styles = StyleSheet.create({ documents: { gap: spacing.normal } })
