import type { CardReleaserUser, DisplayValues } from './upgradeCardTypes'

/** Details of the person who may see the card numbers. The keys are shown as labels. */
export const releaserFacts = (user: DisplayValues<CardReleaserUser> = {}) => ({
  'Họ và tên': user.userName,
  'Số GTTT': user.identityNo,
  'Ngày cấp': user.dateIssue,
  'Nơi cấp': user.placeIssue,
  'Số điện thoại': user.phone,
  Email: user.email,
})
