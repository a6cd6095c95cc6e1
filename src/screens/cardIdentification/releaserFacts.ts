import type { CardReleaserUser, Shown } from './upgradeCardTypes'

/** Who may see the numbers of the cards, by label. */
export const releaserFacts = (user: Shown<CardReleaserUser> = {}) => ({
  'Họ và tên': user.userName,
  'Số GTTT': user.identityNo,
  'Ngày cấp': user.dateIssue,
  'Nơi cấp': user.placeIssue,
  'Số điện thoại': user.phone,
  Email: user.email,
})
