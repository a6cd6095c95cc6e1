import { expect, test } from 'vitest'
import { sanitiseHtml } from './sanitiseHtml'

test.each([
  [
    'text and tables stay',
    '<TABLE width=100%><tr><td style="color:red">Phí &lt; 1%</td></tr></TABLE><br/>',
    '<table width="100%"><tr><td style="color:red">Phí &lt; 1%</td></tr></table><br>',
  ],
  [
    'links and pictures stay',
    `<a href='https://a.vn/?q="x"'>A</a><img src="data:image/png;base64,AA==">`,
    '<a href="https://a.vn/?q=&quot;x&quot;">A</a><img src="data:image/png;base64,AA==">',
  ],
  [
    'a document loses its frame',
    '<html><head><title>T</title><meta http-equiv="refresh" content="0;url=//x"></head><body><p>A</p></body></html>',
    '<p>A</p>',
  ],
  [
    'scripts and what they stand in',
    'A<script>alert("<b>")</script >B<svg onload=x><a/></svg><!-- <img> -->',
    'AB',
  ],
  ['a script that a removed one leaves', '<scr<script></script>ipt>x</script>', 'ipt&gt;x'],
  ['handlers', '<p onclick="x" style="top:0" ONLOAD=x>A</p>', '<p style="top:0">A</p>'],
  [
    'other schemes, hidden ones too',
    '<a href="java&#115;cript:x">A</a><a href=" JavaScript:x">B</a><img src="//x/y">',
    '<a>A</a><a>B</a><img>',
  ],
  ['brackets that open no tag', '1 < 2 <3 <b', '1 &lt; 2 &lt;3 '],
  [
    'a tag hidden in a value',
    '<p title="</p><img src=x onerror=y>">A</p>',
    '<p title="&lt;/p&gt;&lt;img src=x onerror=y&gt;">A</p>',
  ],
  ['a value that is never closed', 'A<b title="<img src=x onerror=y>', 'A</b>'],
  [
    "a word processor's marks",
    '<!DOCTYPE html><?xml version="1.0"?><p><![if !supportLists]>1.<![endif]>A<o:p></o:p></p>',
    '<p>1.A</p>',
  ],
  ['a stray quote', "<img alt=Bank's width=1>A", `<img alt="Bank's" width="1">A`],
  ['names that every object has', '<p constructor=x __proto__=y>A</p>', '<p>A</p>'],
])('%s', (_, html, expected) => {
  expect(sanitiseHtml(html)).toBe(expected)
})

test('a text may be limited to https links', () => {
  const html = '<a href="https://a.vn">A</a><a href="http://a.vn">B</a><a href="tel:*21*1%23">C</a>'
  expect(sanitiseHtml(html, 'https')).toBe('<a href="https://a.vn">A</a><a>B</a><a>C</a>')
})
