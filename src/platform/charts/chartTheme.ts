import { animationDuration } from '#/theme/animation'
import { COLORS, colors, fontWeights, type } from '#/theme/tokens'
import { lineAnimation } from './lineAnimation'

const { fontFamily, fontSize } = type.note
// Set `lineHeight`, because ECharts would derive it from a Chinese character, which our font doesn't have.
const ink = { color: colors.black, fontFamily, fontSize, lineHeight: fontSize }
const grey = { ...ink, color: COLORS.labelTextColor }
const line = (color: string) => ({ lineStyle: { color } })
const hidden = { show: false }
const atRest = { cursor: 'default', emphasis: { disabled: true } }

/** Default appearance of all charts. */
export const chartTheme = () => ({
  animationDuration: animationDuration(),
  // Animate the chart only when it first appears. Later changes are shown immediately.
  animationDurationUpdate: 0,
  textStyle: ink,
  grid: { borderColor: colors.greyBorder, bottom: 10, left: 10, outerBoundsMode: 'same', right: 10, top: 40 },
  categoryAxis: {
    // Wraps date ranges such as "25/11-30/11", which are too wide for one line.
    axisLabel: { ...grey, formatter: (text: string) => text.replace('-', '-\n') },
    axisLine: line(colors.greyBorder),
    axisTick: hidden,
    splitLine: hidden,
  },
  valueAxis: {
    axisLabel: grey,
    axisLine: { ...hidden, ...line(colors.greyBorder) },
    axisTick: hidden,
    nameTextStyle: grey,
    splitLine: line(colors.borderGrey),
  },
  legend: { icon: 'circle', itemHeight: 10, itemWidth: 10, selectedMode: false, textStyle: ink, top: 0 },
  tooltip: {
    axisPointer: { label: hidden, type: 'cross' },
    borderColor: colors.greyBorder,
    borderWidth: 1,
    confine: true,
    textStyle: ink,
  },
  bar: { ...atRest, label: ink },
  gauge: {
    ...atRest,
    axisLabel: hidden,
    axisLine: { lineStyle: { width: 25 } },
    axisTick: hidden,
    detail: { color: 'inherit', fontSize: type.heading.fontSize, fontWeight: fontWeights.bold },
    pointer: { itemStyle: { color: 'auto' } },
    splitLine: hidden,
  },
  line: {
    ...atRest,
    ...lineAnimation,
    // White outline that keeps the label legible where a line crosses it.
    label: { ...ink, textBorderColor: colors.white, textBorderWidth: 2 },
    symbol: 'circle',
    symbolSize: 8,
  },
  pie: {
    ...atRest,
    emptyCircleStyle: { color: colors.clearBlue },
    itemStyle: { borderColor: colors.white, borderWidth: 1 },
    label: { ...ink, overflow: 'none' },
    labelLine: { length: 8, length2: 8, ...line(COLORS.greyBorder) },
  },
})
