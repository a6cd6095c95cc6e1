import type { PaperEngine } from './linkedPaperEngine'

// Browsers can't run native modules.
export const linkedPaperEngine: PaperEngine | null = null
