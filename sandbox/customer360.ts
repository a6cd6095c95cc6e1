import type { Sandbox } from './kit'
export function addCustomer360(_app: Sandbox) {}
