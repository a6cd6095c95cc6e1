import { requireOptionalNativeModule } from 'expo'

/** It takes its own pictures of both sides; request and answer are those of `OCR` in paperEngine.ts. */
export type PaperEngine = { OCR: (request: string) => Promise<string> }

/** There only in builds that link an engine in. */
export const linkedPaperEngine = requireOptionalNativeModule<PaperEngine>('PaperEngine')
