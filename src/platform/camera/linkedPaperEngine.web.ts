import type { PaperEngine } from './linkedPaperEngine'

// A browser has no engine of its own.
export const linkedPaperEngine: PaperEngine | null = null
