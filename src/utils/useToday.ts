import { useNow } from '#/utils/useNow'

/** Returns the current date. The component only renders again when the day changes. */
export const useToday = () => useNow(30_000, { unit: 'day' })
