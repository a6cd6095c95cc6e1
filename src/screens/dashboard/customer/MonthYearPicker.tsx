import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { AppFlatList } from '#/components/AppFlatList'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { ModalSheet } from '#/components/ModalSheet'
import { spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { isYear } from './movement'

type Props = {
  /** A month as "MM/YYYY" or a year as "YYYY"; what is chosen has the same form. */
  time: string
  setTime: (time: string) => void
  onClose: () => void
}

const FIRST_YEAR = 1970

/** Chooses a month or a year. A month that has not come yet becomes the current one. */
export function MonthYearPicker({ time, setTime, onClose }: Props) {
  const hasMonths = !isYear(time)
  const now = dayjs()
  const [year = now.year(), month = 1] = time.split('/').reverse().map(Number)
  const [chosen, setChosen] = useState({ year, month })

  const confirm = () => {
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
      scrolls={false}
      style={hasMonths ? styles.wide : styles.narrow}
      title="Chọn thời gian"
    >
      <AppView style={styles.lists}>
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

const ROW = 70

function Choices({ title, options, chosen, onChoose, prefix = '' }: ChoicesProps) {
  return (
    <AppView accessibilityLabel={title} role="radiogroup" style={styles.column}>
      <AppText boldOrLight="bold" style={styles.title}>
        {title}
      </AppText>
      <AppFlatList
        data={options}
        extraData={chosen}
        getItemLayout={(_, index) => ({ index, length: ROW, offset: index * ROW })}
        initialScrollIndex={options.indexOf(chosen)}
        keyExtractor={String}
        renderItem={({ item }) => (
          <AppView style={styles.row}>
            <AppButton
              aria-checked={item === chosen}
              mode={item === chosen ? 'contained' : 'outlined'}
              onPress={() => onChoose(item)}
              role="radio"
            >
              {`${prefix}${item}`}
            </AppButton>
          </AppView>
        )}
        style={styles.list}
      />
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
