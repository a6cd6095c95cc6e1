const never = new Promise<never>(() => {})

/** A gate for the answers to one question: only the one asked last comes through, the others never settle. */
export function newestOnly() {
  let newest = 0
  return async <Answer>(answer: Promise<Answer>): Promise<Answer> => {
    newest += 1
    const own = newest
    try {
      const settled = await answer
      return own === newest ? settled : await never
    } catch (error) {
      if (own !== newest) await never
      throw error
    }
  }
}
