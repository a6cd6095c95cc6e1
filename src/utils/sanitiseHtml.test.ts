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
  ['a script that a removed one leaves', '<scr<script></script>ipt>x</script>', 'x'],
  ['handlers', '<p onclick="x" style="top:0" ONLOAD=x>A</p>', '<p style="top:0">A</p>'],
  [
    'other schemes, hidden ones too',
    '<a href="java&#115;cript:x">A</a><a href=" JavaScript:x">B</a><img src="//x/y">',
    '<a>A</a><a>B</a><img>',
  ],
  ['brackets that open no tag', '1 < 2 <3 <p', '1 &lt; 2 &lt;3 &lt;p'],
  [
    'a tag hidden in a value',
    '<p title="</p><img src=x onerror=y>">A</p>',
    '<p title="&lt;/p&gt;&lt;img src=x onerror=y&gt;">A</p>',
  ],
  ['a value that is never closed', '<p title="<img src=x onerror=y>', '&lt;p title="<img>'],
])('%s', (_, html, expected) => {
  expect(sanitiseHtml(html)).toBe(expected)
})
