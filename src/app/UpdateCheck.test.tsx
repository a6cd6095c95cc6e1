// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { expect, test, vi } from 'vitest'
import { setUser } from '#/session/userSlice'
import { sessionEnded } from '#/store/sessionEnded'
import { store } from '#/store/store'
import { UpdateCheck } from './UpdateCheck'

const installUpdate = vi.hoisted(() => vi.fn(async () => true))
vi.mock('#/platform/runtime/updates', () => ({ checkForUpdate: async () => true, installUpdate }))
vi.mock('#/components/dialogs/AppDialogProvider', () => ({ useDialog: () => ({ showDialog() {} }) }))

test('an update waits until the user has logged out', async () => {
  store.dispatch(setUser({ detailUserInfo: {} }))
  render(
    <Provider store={store}>
      <UpdateCheck />
    </Provider>,
  )
  await act(async () => document.dispatchEvent(new Event('visibilitychange')))
  expect(installUpdate).not.toHaveBeenCalled()

  await act(async () => store.dispatch(sessionEnded({ isExpired: false })))
  expect(installUpdate).toHaveBeenCalledOnce()
})
