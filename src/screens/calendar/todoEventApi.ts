import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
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

export const todoEventApi = {
  createTodo: (todo: TodoBody) => apiClient.post(TODO_EVENT, todo).then(refuseError),
  updateTodo: (todo: TodoBody) => apiClient.put(TODO_EVENT, todo).then(refuseError),
  deleteTodo: (id: EventId) => apiClient.delete(withId(TODO_EVENT, id)).then(refuseError),
  completeTodo: (todo: TodoBody) => apiClient.post(COMPLETE_TODO, todo).then(refuseError),
}
