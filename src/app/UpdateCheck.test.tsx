// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { expect, test, vi } from 'vitest'
import { apiClient } from '#/api/apiClient'
import { setUser } from '#/session/userSlice'
import { sessionEnded } from '#/store/sessionEnded'
import { store } from '#/store/store'
import { UpdateCheck } from './UpdateCheck'

const restartWithUpdate = vi.hoisted(() => vi.fn(async () => true))
vi.mock('#/platform/runtime/updates', () => ({ downloadUpdate: async () => true, restartWithUpdate }))
vi.mock('#/components/dialogs/AppDialogProvider', () => ({ useDialog: () => ({ showDialog() {} }) }))

test('an update waits until the user has logged out', async () => {
  apiClient.setAuthorization({ access_token: 'a', token_type: 'Bearer', expires_in: 300, refresh_token: 'b' })
  // The login is still loading the user's data.
  await act(async () =>
    render(
      <Provider store={store}>
        <UpdateCheck />
      </Provider>,
    ),
  )
  await act(async () => store.dispatch(setUser({ detailUserInfo: {} })))
  await act(async () => document.dispatchEvent(new Event('visibilitychange')))
  expect(restartWithUpdate).not.toHaveBeenCalled()

  apiClient.endSession()
  await act(async () => store.dispatch(sessionEnded({ isExpired: false })))
  expect(restartWithUpdate).toHaveBeenCalledOnce()
})
