import type { CardReleaserUser, DisplayValues } from './upgradeCardTypes'

/** Returns the labelled data of the user who may see the card numbers. */
export const releaserFacts = (user: DisplayValues<CardReleaserUser> = {}) => ({
  'Họ và tên': user.userName,
  'Số GTTT': user.identityNo,
  'Ngày cấp': user.dateIssue,
  'Nơi cấp': user.placeIssue,
  'Số điện thoại': user.phone,
  Email: user.email,
})
