/*
 * Checks the products, risk data, relations and tenders of a customer, partly against stubbed
 * responses that mix nulls, zeros, missing fields and numbers sent as strings. Recorders and the
 * stubs for the first load are installed before the customer opens, so that the first request
 * already meets them. The arrays from `recordRequests` keep growing while a test runs, and the
 * tests read them later to prove which requests were sent, how often and with which keys.
 */
import { expect, type Page } from '@playwright/test'
import { failRequests, logIn, test } from './app'

const SONG_XANH = { customerCode: '18203457', taxCode: '0107815926', identifiedNumber: '0108472615' }

async function openCustomer(page: Page, tab: string, keys: Partial<typeof SONG_XANH> = {}) {
  await logIn(page, { address: `/CustomerDetail?${new URLSearchParams({ ...SONG_XANH, ...keys })}` })
  await page.getByRole('tab', { name: tab, exact: true }).click()
}

/** Records the URLs of all further requests whose URL contains `part`. */
function recordRequests(page: Page, part: string) {
  const urls: URL[] = []
  page.on('request', request => request.url().includes(part) && urls.push(new URL(request.url())))
  return urls
}

test('Contracts are grouped by product, and their details are loaded only once', async ({ page }) => {
  await page.route('**/product-group-type?*', route =>
    route.fulfill({
      json: [
        { groupCode: 'TD', groupName: 'Tín dụng' },
        { groupCode: 'HDV', groupName: 'Huy động vốn' },
        { groupCode: 'BH', groupName: 'Bảo hiểm' },
      ],
    }),
  )
  // HD2 differs in `productCode` but shares the name and type code, and both contracts must end up
  // under the one button 'VLD - Vay vốn'.
  const contract = {
    contractNumber: 'HD1',
    productCode: 'VLD',
    productName: 'Vay vốn',
    productTypeCode: 'VL',
  }
  await page.route('**/product-group-customer-korvel', route =>
    route.fulfill({
      json: [
        { groupCode: 'HDV', groupName: 'Huy động vốn', balance: null, data: [{ contractNumber: 'TK1' }] },
        {
          groupCode: 'TD',
          groupName: 'Tín dụng',
          balance: 2_500_000_000,
          data: [
            { ...contract, currency: 'USD', balance: 1234.567, balanceQD: '1500000', openDate: '2024-02-29' },
            { ...contract, contractNumber: 'HD2', productCode: 'X', balanceQD: 250_000 },
          ],
        },
        { groupCode: 'MOI', groupName: 'Nhóm mới', data: [] },
      ],
    }),
  )
  await page.route('**/product-detail-common?*', route =>
    route.fulfill({ json: { name: 'Vay vốn', data: [{ key: 'Lãi suất', value: 9.8 }, { key: 'Ghi chú' }] } }),
  )
  const details = recordRequests(page, 'product-detail-common')
  await openCustomer(page, 'Sản phẩm dịch vụ')

  await expect(page.getByText('Tổng: 2,500 tr.đ')).toBeVisible()
  // Groups follow the order of `product-group-type`, here TD before HDV, although the contracts
  // arrive the other way round. MOI isn't in that list and comes first.
  await expect(page.getByRole('button', { name: /^(Tín dụng|Huy động vốn|Nhóm mới)$/ })).toHaveText([
    /Nhóm mới/,
    /Tín dụng/,
    /Huy động vốn/,
  ])
  // 1,750,000 is '1500000' plus 250_000, so the string must be turned into a number before adding.
  await expect(page.getByRole('button', { name: 'VLD - Vay vốn' })).toContainText('1,750,000')
  const row = page.getByRole('row').filter({ hasText: 'HD1' })
  await expect(row.getByRole('cell')).toHaveText([
    'HD1',
    'USD',
    '1,234.57',
    '1,500,000',
    '29/02/2024',
    '---',
    '---',
  ])

  // Both rounds must show the same details, but the check after the loop allows only one request
  // for them.
  for (const _ of ['from the server', 'from the cache']) {
    await row.click()
    const dialog = page.getByRole('dialog', { name: 'Vay vốn' })
    await expect(dialog).toContainText('Lãi suất9.8Ghi chú---')
    await dialog.getByRole('button', { name: 'Đóng' }).click()
    await expect(dialog).toBeHidden()
  }
  expect(details.map(({ searchParams }) => Object.fromEntries(searchParams))).toEqual([
    { customerCode: SONG_XANH.customerCode, contractNumber: 'HD1', type: 'VL' },
  ])
})

test('Each division has its own product groups', async ({ page }) => {
  const groups = recordRequests(page, 'product-group-type')
  await logIn(page, { user: 'lan.pt' })
  await page.getByRole('tab', { name: 'Khách hàng', exact: true }).click()
  const customer = page.getByRole('link', { name: SONG_XANH.customerCode })
  await customer.click()
  await page.getByRole('tab', { name: 'Sản phẩm dịch vụ' }).click()
  await expect(page.getByRole('button', { name: 'Huy động vốn' })).toBeVisible()

  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Khối' }).click()
  await page.getByRole('option', { name: 'CIB' }).click()
  const products = page.waitForRequest('**/product-group-customer-korvel')
  await customer.click()
  expect((await products).postDataJSON()).toMatchObject({ blockCode: 'CIB', scope: 'VIEW' })
  // The second visit to the customer is under CIB and must fetch that division's groups instead of
  // reusing those of SME.
  expect(groups.map(({ searchParams }) => searchParams.get('blockCode'))).toEqual(['SME', 'CIB'])
})

test('Scores, owners and tenders belong to the company on screen', async ({ page }) => {
  // A score of 0 is a real value and must appear as '0', not as the placeholder '---'.
  await page.route('**/get/scope/reduction', route =>
    route.fulfill({ json: { listLoanInfoByLoanId: [{ loanId: 'PA1', scoreValue: 0 }] } }),
  )
  await page.route('**/customers/collateral-korvel', route =>
    route.fulfill({
      json: [{ cltId: 'TS1', cltType: 'OTO', percent: 70, balFcy: '1500000' }, { cltId: 'TS2' }],
    }),
  )
  await failRequests(page, '**/shareholder-info/*', 'Hệ thống đang bận', 1)
  const shareholders = recordRequests(page, 'shareholder-info')
  const pages = recordRequests(page, 'bidding/info')
  // The odd tax code tests the escaping: an unescaped '?' would start a query and cut the 'x' off
  // the path.
  await openCustomer(page, 'Quản trị rủi ro', { taxCode: '01 02?x' })
  await expect(page.getByText('Xếp hạng tín dụng của khách hàng: ---')).toBeVisible()
  await expect(page.getByRole('row', { name: /^PA1/ }).getByRole('cell')).toHaveText([
    'PA1',
    '---',
    '---',
    '0',
  ])

  await page.getByRole('tab', { name: 'Tài sản đảm bảo' }).click()
  await expect(page.getByRole('row', { name: /^Ô tô/ })).toContainText('1,500,000------70%')
  await expect(page.getByText('---%')).toBeVisible()

  await page.getByRole('tab', { name: 'Thông tin mối quan hệ', exact: true }).click()
  const retry = page.getByRole('button', { name: 'Thử lại' })
  await expect(retry).toBeVisible()
  expect(shareholders[0]?.pathname).toMatch(/shareholder-info\/01%2002%3Fx$/)
  // Playwright tries the newest matching route first, so this stub answers the retry.
  await page.route('**/shareholder-info/*', route =>
    route.fulfill({
      json: [{ tenTvCd: 'Lê An', ngaysinhThanhlap: '1980-05-01T17:00:00Z', tyLePhantram: 0, vonGop: 0 }],
    }),
  )
  await retry.click()
  // 17:00 UTC on 1 May is already midnight of 2 May at UTC+7, hence 02/05/1980. A share of 0 stays
  // '0%', while no cell shows the 0 of `vonGop`.
  await expect(page.getByRole('row', { name: 'Lê An' }).getByRole('cell')).toHaveText([
    'Lê An',
    '---',
    '---',
    '02/05/1980',
    '0%',
    '---',
  ])

  await page.getByRole('tab', { name: 'Chiến dịch', exact: true }).click()
  // Tenders load in pages of ten while scrolling, and the fourth page ends at 34. Waiting for the
  // last number of a page ensures that its rows exist before the next scroll. The pointer must be
  // over the table for the wheel to scroll it.
  for (const last of ['10', '20', '30', '34']) {
    await expect(page.getByRole('cell', { name: last, exact: true })).toBeAttached()
    await page.getByRole('row').last().hover()
    await page.mouse.wheel(0, 5000)
  }
  expect(pages.map(({ searchParams }) => searchParams.get('pageNo'))).toEqual(['0', '1', '2', '3'])
  // The parameter is called `taxCode` but carries the registration number; the changed tax code
  // above would expose a mix-up.
  expect(pages[0]?.searchParams.get('taxCode')).toBe(SONG_XANH.identifiedNumber)
})

test("Requests that need a missing tax or registration number wait for the customer's record", async ({
  page,
}) => {
  const requests = ['shareholder-info', 'bidding/info', 'credit-information'].map(part =>
    recordRequests(page, part),
  )
  await failRequests(page, '**/customers/korvel', 'Hệ thống đang bận', 1)
  await openCustomer(page, 'Thông tin mối quan hệ', { taxCode: '', identifiedNumber: '' })
  await expect(page.getByText('Không có dữ liệu').first()).toBeVisible()
  await page.getByRole('tab', { name: 'Chiến dịch', exact: true }).click()
  await expect(page.getByRole('columnheader', { name: 'Số TBTM' })).toBeVisible()
  expect(requests).toEqual([[], [], []])

  await page.getByRole('tab', { name: 'Thông tin 360' }).click()
  await page.getByRole('button', { name: 'Thử lại' }).first().click()
  // The retry loads the record, and each waiting request must then go out exactly once, without
  // its tab being opened again. Polling is needed because they follow the record's response.
  await expect.poll(() => requests.map(urls => urls.length)).toEqual([1, 1, 1])
  expect(requests[0]?.[0]?.pathname).toContain(SONG_XANH.taxCode)
  expect(requests[1]?.[0]?.searchParams.get('taxCode')).toBe(SONG_XANH.identifiedNumber)
})
