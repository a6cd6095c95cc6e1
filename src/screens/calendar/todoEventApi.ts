import { apiClient } from '#/api/apiClient'
import { handleException } from '#/api/createAppError'
import { ApiEndpoints } from '#/api/endpoints'
import { onSessionEnd } from '#/api/sessionExpiry'
import { withId } from '#/api/withId'
import { refuseError } from './calendarApi'
import type { EventId } from './calendarTypes'

const { TODO_EVENT, COMPLETE_TODO } = ApiEndpoints.MS_ACTIVITY

export type TodoBody = {
  /** The HRIS code of whoever is to do it. */
  assign: string[]
  contents: []
  createdAt: string
  description: string
  dueDate: string
  followUp: []
  id: EventId
  level: string
  refStatus: ''
  status: string
  subject: string
}

const lastChanges = new Map<EventId, Promise<unknown>>()
// What an ended session has sent never settles.
onSessionEnd(() => lastChanges.clear())

/** Sends a to-do's changes one after the other, whichever forms they come from, so that the newest is what stays. */
function inTurn(id: EventId, send: () => Promise<unknown>) {
  const change = Promise.resolve(lastChanges.get(id)).catch(handleException).then(send).then(refuseError)
  lastChanges.set(id, change)
  return change
}

export const todoEventApi = {
  createTodo: (todo: TodoBody) => apiClient.post(TODO_EVENT, todo).then(refuseError),
  updateTodo: (todo: TodoBody) => inTurn(todo.id, () => apiClient.put(TODO_EVENT, todo)),
  deleteTodo: (id: EventId) => inTurn(id, () => apiClient.delete(withId(TODO_EVENT, id))),
  completeTodo: (todo: TodoBody) => inTurn(todo.id, () => apiClient.post(COMPLETE_TODO, todo)),
}
