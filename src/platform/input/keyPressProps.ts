/** Empty on Android, where Enter and Space already press the focused element. */
export const keyPressProps = {}
