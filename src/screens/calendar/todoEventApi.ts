import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { oneAtATime } from '#/api/oneAtATime'
import { onSessionEnd } from '#/api/sessionExpiry'
import { withId } from '#/api/withId'
import { throwIfError } from './calendarApi'
import type { EventId } from './calendarTypes'

const { TODO_EVENT, COMPLETE_TODO } = ApiEndpoints.MS_ACTIVITY

export type TodoBody = {
  /** Contains only the employee number of the logged-in user. */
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

const queues = new Map<EventId, ReturnType<typeof oneAtATime>>()
// Requests of an ended session never settle. Without this line, the next session would wait for them.
onSessionEnd(() => queues.clear())

/** Sends a to-do's changes in order, so that an old change can't overwrite a newer one. */
function sendInOrder(id: EventId, send: () => Promise<unknown>) {
  const run = queues.get(id) ?? oneAtATime()
  queues.set(id, run)
  return run(() => send().then(throwIfError))
}

export const todoEventApi = {
  createTodo: (todo: TodoBody) => apiClient.post(TODO_EVENT, todo).then(throwIfError),
  updateTodo: (todo: TodoBody) => sendInOrder(todo.id, () => apiClient.put(TODO_EVENT, todo)),
  deleteTodo: (id: EventId) => sendInOrder(id, () => apiClient.delete(withId(TODO_EVENT, id))),
  completeTodo: (todo: TodoBody) => sendInOrder(todo.id, () => apiClient.post(COMPLETE_TODO, todo)),
}
