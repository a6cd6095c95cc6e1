import { createAppError } from '#/api/createAppError'

/** The answer of a call whose failures tell a message and no status. */
export async function rewrapped<Answer>(call: Promise<Answer>): Promise<Answer> {
  try {
    return await call
  } catch (error) {
    throw createAppError('API_ERROR', error)
  }
}
