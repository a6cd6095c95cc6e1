/*
 * Lets the user draft a month and year, or only a year, in a dialog and hands the result back as
 * text. The format of `time` decides whether the month list appears and which format is returned.
 * Both lists are `Choices`, which hold no selection of their own: they report a press or key move
 * and get the new value back from the dialog's state. The caller hears nothing of the draft until
 * `confirm` runs.
 */
import { useRef, useState } from 'react'
import { type ScrollView, StyleSheet, type View } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { focusSelected, gridKeys } from '#/platform/input/gridKeys'
import { spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { isYear } from './movement'

type Props = {
  /** A month ("MM/YYYY") or a year ("YYYY"). `setTime` receives the same format. */
  time: string
  setTime: (time: string) => void
  /**
   * Closes without a selection. `confirm` calls only `setTime`, so the caller has to close the
   * dialog there too.
   */
  onClose: () => void
}

/**
 * The year list runs from the current year down to this one, which makes 57 entries in 2026.
 */
const FIRST_YEAR = 1970

/** Dialog to select a month or a year. A future month is replaced by the current one. */
export function MonthYearPicker({ time, setTime, onClose }: Props) {
  const hasMonths = !isYear(time)
  const now = dayjs()
  // "05/2026" becomes [2026, 5]. "2025" becomes [2025], so the month falls back to 1.
  const [year, month = 1] = time.split('/').reverse().map(Number)
  const [chosen, setChosen] = useState({ year: year ?? now.year(), month })
  const lists = useRef<View>(null)

  const confirm = () => {
    // `Date` counts months from 0, and the missing day means the 1st. In May 2026, a chosen
    // December 2026 is later than `now` and gives "05/2026".
    const picked = dayjs(new Date(chosen.year, chosen.month - 1))
    setTime((picked.isAfter(now) ? now : picked).format(hasMonths ? 'MM/YYYY' : 'YYYY'))
  }
  return (
    <ModalSheet
      footer={
        <>
          <AppButton mode="quiet" onPress={onClose}>
            Huỷ
          </AppButton>
          <AppButton onPress={confirm}>Xác nhận</AppButton>
        </>
      }
      onClose={onClose}
      onRequestClose={onClose}
      onShow={() => focusSelected(lists)}
      scrolls={false}
      style={hasMonths ? styles.wide : styles.narrow}
      title="Chọn thời gian"
    >
      <AppView ref={lists} style={styles.lists}>
        {hasMonths && (
          <Choices
            chosen={chosen.month}
            onChoose={month => setChosen({ ...chosen, month })}
            options={Array.from({ length: 12 }, (_, index) => index + 1)}
            prefix="T"
            title="Tháng"
          />
        )}
        <Choices
          chosen={chosen.year}
          onChoose={year => setChosen({ ...chosen, year })}
          options={Array.from({ length: now.year() - FIRST_YEAR + 1 }, (_, past) => now.year() - past)}
          title="Năm"
        />
      </AppView>
    </ModalSheet>
  )
}

type ChoicesProps = {
  title: string
  options: number[]
  chosen: number
  onChoose: (option: number) => void
  prefix?: string
}

/**
 * Row height, also used for the scroll offset and the list height. Rows of another height would
 * make the list open at the wrong place: May has index 4, so the list scrolls to 280.
 */
const ROW = 70

function Choices({ title, options, chosen, onChoose, prefix = '' }: ChoicesProps) {
  const list = useRef<ScrollView>(null)
  const index = options.indexOf(chosen)
  const move = (steps: number) => {
    // Past either end this is undefined and the selection stays: from December, index 11, one step
    // on reads `options[12]`. The check below would also ignore an option 0, which neither list
    // contains.
    const next = options[index + steps]
    if (next) onChoose(next)
  }
  return (
    <AppView style={styles.column}>
      <AppText boldOrLight="bold" style={styles.title}>
        {title}
      </AppText>
      <AppScrollView
        {...gridKeys(1, move)}
        accessibilityLabel={title}
        onLayout={() => list.current?.scrollTo({ animated: false, y: index * ROW })}
        ref={list}
        role="radiogroup"
        style={styles.list}
      >
        {options.map(option => (
          <AppView key={option} style={styles.row}>
            <AppButton
              aria-checked={option === chosen}
              mode={option === chosen ? 'contained' : 'outlined'}
              onPress={() => onChoose(option)}
              role="radio"
              tabIndex={option === chosen ? 0 : -1}
            >
              {`${prefix}${option}`}
            </AppButton>
          </AppView>
        ))}
      </AppScrollView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  list: { height: 3 * ROW, flexGrow: 0 },
  lists: { flexDirection: 'row', gap: spacing.normal },
  narrow: { width: 260 },
  row: { height: ROW, justifyContent: 'center', paddingHorizontal: spacing.xs },
  title: { paddingBottom: spacing.sm, textAlign: 'center' },
  wide: { width: 420 },
})
