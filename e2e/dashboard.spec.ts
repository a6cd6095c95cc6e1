import { expect, test } from '@playwright/test'
import { logIn } from './app'

const UNITS = '**/branches/getBranchByDomain*'

test('the dashboard waits for its units and logs the tab that it shows', async ({ page }) => {
  await page.route(UNITS, route => route.fulfill({ status: 500, json: { description: 'Đang bảo trì' } }), {
    times: 1,
  })
  await logIn(page)
  await expect(page.getByText('Đang bảo trì')).toBeVisible()

  const logged = (functionCode: string) =>
    page.waitForRequest(
      request =>
        request.url().endsWith('save-user-tracing') &&
        request.postDataJSON()[0].functionCode === functionCode,
    )
  const calendar = logged('WorkingCalendar')
  await page.getByRole('button', { name: 'Thử lại' }).click()
  await (await calendar).response()

  const business = logged('SaleDashboard')
  await page.getByRole('tab', { name: 'Dashboard kinh doanh' }).click()
  expect((await business).postDataJSON()).toMatchObject([
    { functionName: 'Dashboard kinh doanh' },
    { functionCode: 'WorkingCalendar', endTime: expect.any(Number) },
  ])
})
