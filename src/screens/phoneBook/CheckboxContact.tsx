import { useState } from 'react'
import { AppCheckBox } from '#/components/AppCheckBox'

/** A mark for the user's own eyes: nothing is done with what is ticked. */
export function CheckboxContact({ label }: { label: string }) {
  const [isTicked, setIsTicked] = useState(false)
  return (
    <AppCheckBox
      accessibilityLabel={label}
      onPress={() => setIsTicked(!isTicked)}
      status={isTicked ? 'checked' : 'unchecked'}
    />
  )
}
