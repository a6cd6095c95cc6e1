import { requireOptionalNativeModule } from 'expo'

/**
 * Native module that photographs identity documents and reads their text. See `OCR` in paperEngine.ts for the
 * request and the result.
 */
export type PaperEngine = { OCR: (request: string) => Promise<string> }

/** The native module, or null if the build doesn't include it. */
export const linkedPaperEngine = requireOptionalNativeModule<PaperEngine>('PaperEngine')
