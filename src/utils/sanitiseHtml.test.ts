import { expect, test } from 'vitest'
import { sanitiseHtml } from './sanitiseHtml'

test.each([
  [
    'keeps text and tables',
    '<TABLE width=100%><tr><td style="color:red">Phí &lt; 1%</td></tr></TABLE><br/>',
    '<table width="100%"><tr><td style="color:red">Phí &lt; 1%</td></tr></table><br>',
  ],
  [
    'keeps links and images',
    `<a href='https://a.vn/?q="x"'>A</a><img src="data:image/png;base64,AA==">`,
    '<a href="https://a.vn/?q=&quot;x&quot;">A</a><img src="data:image/png;base64,AA==">',
  ],
  [
    'removes the head and the outer tags of a document',
    '<html><head><title>T</title><meta http-equiv="refresh" content="0;url=//x"></head><body><p>A</p></body></html>',
    '<p>A</p>',
  ],
  [
    'removes scripts with their content',
    'A<script>alert("<b>")</script >B<svg onload=x><a/></svg><!-- <img> -->',
    'AB',
  ],
  ['keeps the text after a self-closing frame', '<iframe src="x"/><p>A</p>', '<p>A</p>'],
  [
    'removes a script tag that only appears once another is removed',
    '<scr<script></script>ipt>x</script>',
    'ipt&gt;x',
  ],
  ['removes event handlers', '<p onclick="x" style="top:0" ONLOAD=x>A</p>', '<p style="top:0">A</p>'],
  [
    'removes URLs with other schemes, even encoded ones',
    '<a href="java&#115;cript:x">A</a><a href=" JavaScript:x">B</a><img src="//x/y">',
    '<a>A</a><a>B</a><img>',
  ],
  ["escapes brackets that don't start a tag", '1 < 2 <3 <b', '1 &lt; 2 &lt;3 '],
  [
    'escapes a tag in an attribute value',
    '<p title="</p><img src=x onerror=y>">A</p>',
    '<p title="&lt;/p&gt;&lt;img src=x onerror=y&gt;">A</p>',
  ],
  ['removes a tag whose attribute value is never closed', 'A<b title="<img src=x onerror=y>', 'A</b>'],
  [
    'removes the special tags of word processors',
    '<!DOCTYPE html><?xml version="1.0"?><p><![if !supportLists]>1.<![endif]>A<o:p></o:p></p>',
    '<p>1.A</p>',
  ],
  ['keeps a quote inside an unquoted value', "<img alt=Bank's width=1>A", `<img alt="Bank's" width="1">A`],
  ['removes attributes with names that all objects have', '<p constructor=x __proto__=y>A</p>', '<p>A</p>'],
])('%s', (_, html, expected) => {
  expect(sanitiseHtml(html)).toBe(expected)
})

test('links can be limited to https', () => {
  const html = '<a href="https://a.vn">A</a><a href="http://a.vn">B</a><a href="tel:*21*1%23">C</a>'
  expect(sanitiseHtml(html, 'https')).toBe('<a href="https://a.vn">A</a><a>B</a><a>C</a>')
})
