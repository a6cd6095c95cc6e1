import { requireOptionalNativeModule } from 'expo'

/**
 * Native module that photographs identity documents and reads their text. See `OCR` in paperEngine.ts for the
 * request and the result.
 */
export type PaperEngine = { OCR: (request: string) => Promise<string> }

/** Null unless the build includes the native module. */
export const linkedPaperEngine = requireOptionalNativeModule<PaperEngine>('PaperEngine')
