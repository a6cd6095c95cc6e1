import type { Sandbox } from './kit'
export function addBirthdays(_app: Sandbox) {}
