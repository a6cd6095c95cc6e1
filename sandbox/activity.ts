import type { Sandbox } from './kit'
export function addActivity(_app: Sandbox) {}
