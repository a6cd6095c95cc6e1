import { translate } from '#/i18n/translate'
import type { AppError } from './appError'

/** What to tell about a failure. An answer that lacks what was expected fails while it is read, in no user's words. */
export function messageOf(error: unknown): string {
  return error instanceof TypeError ? translate('error_call_api') : (error as AppError).message
}
