import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { oneAtATime } from '#/api/oneAtATime'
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

const queues = new Map<EventId, ReturnType<typeof oneAtATime>>()
// Requests of an ended session never settle.
onSessionEnd(() => queues.clear())

/** Sends the changes of a to-do one after the other, even from different forms, so that the newest is kept. */
function inTurn(id: EventId, send: () => Promise<unknown>) {
  const run = queues.get(id) ?? oneAtATime()
  queues.set(id, run)
  return run(() => send().then(refuseError))
}

export const todoEventApi = {
  createTodo: (todo: TodoBody) => apiClient.post(TODO_EVENT, todo).then(refuseError),
  updateTodo: (todo: TodoBody) => inTurn(todo.id, () => apiClient.put(TODO_EVENT, todo)),
  deleteTodo: (id: EventId) => inTurn(id, () => apiClient.delete(withId(TODO_EVENT, id))),
  completeTodo: (todo: TodoBody) => inTurn(todo.id, () => apiClient.post(COMPLETE_TODO, todo)),
}
