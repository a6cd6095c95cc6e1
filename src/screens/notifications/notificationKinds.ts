/*
 * Defines how each notification type looks in the list and what a tap on it opens. Looks shared by
 * several types are constants, which the table spreads and completes with a target, or uses
 * unchanged if nothing needs adding. `satisfies` checks the entries against `NotificationKind` at
 * compile time. The table is a `Map` so that looking up a type such as "constructor" finds
 * nothing, whereas a plain object would return an inherited property.
 */
import type { MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { COLORS } from '#/theme/tokens'

/**
 * Screen that opens when the user taps a notification in the list. Without a target, the notification is only
 * marked as read.
 */
type Target =
  | 'customer'
  | 'lead'
  | 'groupCustomers'
  | 'customerLimit'
  | 'event'
  | 'dayOfSeries'
  | 'ownSupportRequests'
  | 'supportRequestsToApprove'
  | 'supportRequest'
  | 'campaign'
  | 'warnings'

/**
 * What the list needs to know about one notification type. `opens` only names a target; the
 * functions that navigate there are in `openTarget.ts`.
 */
type NotificationKind = {
  icon: MaterialIconName
  color: string
  /** Background colour of the icon. Defaults to a light tint of `color`. */
  backgroundColor?: string
  /** If omitted, tapping the notification only marks it as read. */
  opens?: Target
}

const green = '#00A16B'
const red = '#EB2959'
const yellow = '#FAA21B'
/**
 * Must stay in the six-digit form, because `calendar` appends two digits for the opacity.
 */
const blue = '#141ED2'

/**
 * `as const` keeps the literal types of these objects. Without it, `icon` would widen to `string`
 * and no longer match `MaterialIconName`.
 */
const arrival = { icon: 'account-plus', color: green } as const
const departure = { icon: 'account-minus', color: red } as const
const warning = { icon: 'alert', color: yellow } as const
/**
 * Already includes its target, so the table uses it without spreading.
 */
const limit = { icon: 'table', color: red, opens: 'customerLimit' } as const
const support = { icon: 'account-edit', color: green } as const
/**
 * The background becomes "#141ED21A". Its last two digits are the alpha value: 1A is 26 of 255, or
 * about 10% opacity.
 */
const calendar = { icon: 'calendar-month', color: blue, backgroundColor: `${blue}1A` } as const

/** Maps notification types to their icon and to the screen that opens on tap. */
export const notificationKinds = new Map<string, NotificationKind>(
  Object.entries({
    NOTIFICATION_ONBOARDING_QELTO: { ...arrival, opens: 'customer' },
    NOTIFICATION_ONBOARDING_QELTO_KHTN: { ...arrival, opens: 'lead' },
    NOTIFICATION_ASSIGN_CUSTOMER_GROUP: { ...arrival, opens: 'groupCustomers' },
    NOTIFICATION_UNASSIGN_CUSTOMER_GROUP: { ...departure, opens: 'groupCustomers' },
    NOTIFICATION_ASSIGN_LEAD_GROUP: { ...arrival, opens: 'groupCustomers' },
    NOTIFICATION_UNASSIGN_LEAD_GROUP: { ...departure, opens: 'groupCustomers' },
    NOTIFICATION_EXPIRE_LEAD_GROUP: { ...departure, opens: 'groupCustomers' },
    NOTIFICATION_PREPARE_TO_EXPIRE_LEAD_GROUP: { ...warning, opens: 'groupCustomers' },
    NOTIFICATION_LIMIT_RESIGN: limit,
    NOTIFICATION_LIMIT_NOT_ACTIVE: limit,
    NOTIFICATION_LIMIT_LOW_MINING: limit,
    NOTIFICATION_CALENDAR_ASSIGN: { ...calendar, opens: 'event' },
    NOTIFICATION_CALENDAR_ASSIGN_LOOP: { ...calendar, opens: 'dayOfSeries' },
    NOTIFICATION_CALENDAR_ASSIGN_REPLY: { ...calendar, opens: 'event' },
    NOTIFICATION_CALENDAR_ASSIGN_REPLY_LOOP: { ...calendar, opens: 'dayOfSeries' },
    NOTIFICATION_ONBOARDING_NOTICE_QELTO: { ...support, opens: 'ownSupportRequests' },
    NOTIFICATION_ONBOARDING_NOTICE_QELTO_MANAGER: { ...support, opens: 'supportRequestsToApprove' },
    NOTIFY_APPROVE_QELTO: { icon: 'account-check', color: green, opens: 'supportRequest' },
    NOTIFY_REJECT_QELTO: {
      icon: 'account-remove',
      color: COLORS.redCustom,
      backgroundColor: COLORS.redExpired,
      opens: 'supportRequest',
    },
    NOTIFICATION_CAMPAIGN_APPROACH_CUSTOMER: { ...arrival, opens: 'campaign' },
    NOTIFICATION_SLA_SME: { ...warning, opens: 'warnings' },
    NOTIFICATION_SLA_SME_RM: { ...warning, opens: 'warnings' },
    NOTIFICATION_REVENUE_TRF_SME: { ...warning, opens: 'warnings' },
    NOTIFICATION_REVENUE_TRF_RM_SME: { ...warning, opens: 'warnings' },
    NOTIFICATION_QELTO_SIGNATURE: warning,
    NOTIFICATION_RM_NOT_ASSIGN_GROUP_APP_SME: warning,
    NOTIFICATION_ASSIGN_APPROVE_REFUSE: { icon: 'account-check', color: green },
    NOTIFICATION_ASSIGN_LEAD: arrival,
    NOTIFY_ASSIGN_RM_CATEGORY: arrival,
  } satisfies Record<string, NotificationKind>),
)
