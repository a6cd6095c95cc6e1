import type { PaperEngine } from './linkedPaperEngine'

// The native module doesn't exist in the browser.
export const linkedPaperEngine: PaperEngine | null = null
