/*
 * Lays out the documents, legal data and administration data of a support request, followed by the
 * footer. Two of the cards have input to validate, and the tab combines their checks into one
 * `validateAll` for its parent.
 */
import { type Ref, useImperativeHandle, useRef } from 'react'
import { CATabFooter } from './CATabFooter'
import { CardScroll } from './CardScroll'
import { InfoSector } from './CollapsibleInfoCard'
import { InfoAccount } from './ca/InfoAccount'
import { InfoChiefAccountant } from './ca/InfoChiefAccountant'
import { InfoCompany } from './ca/InfoCompany'
import { InfoManagement } from './ca/InfoManagement'
import { ImageInfo } from './ImageInfo'
import type { CATabProps, ValidationHandle } from './onboardSupportTypes'

/**
 * `ref` is an ordinary prop here. It and `onChangeAccountant` are taken out, and the remaining
 * props go on to the footer.
 */
type Props = CATabProps & { ref?: Ref<ValidationHandle>; onChangeAccountant: (answer: string) => void }

/** Tab with the customer's documents and data, for registering the customer for online banking. */
export function CACustomerInfoTab({ ref, onChangeAccountant, ...tab }: Props) {
  const accountant = useRef<ValidationHandle>(null)
  const management = useRef<ValidationHandle>(null)
  useImperativeHandle(ref, () => ({
    // `map` runs before `every`, so both cards validate even if the first one fails. Calling
    // `validateAll` inside `every` would stop at the first failure. A card that isn't mounted
    // counts as invalid.
    validateAll: () => [accountant, management].map(card => card.current?.validateAll()).every(Boolean),
  }))
  return (
    <CardScroll>
      <InfoSector title="HỒ SƠ KHÁCH HÀNG">
        <ImageInfo />
      </InfoSector>
      <InfoSector title="THÔNG TIN PHÁP LÝ">
        <InfoCompany />
        <InfoAccount editable={tab.editable} />
        <InfoChiefAccountant
          editable={tab.editable}
          onChangeAccountant={onChangeAccountant}
          ref={accountant}
        />
      </InfoSector>
      <InfoSector title="THÔNG TIN QUẢN TRỊ">
        <InfoManagement editable={tab.editable} ref={management} />
      </InfoSector>
      <CATabFooter {...tab} />
    </CardScroll>
  )
}
