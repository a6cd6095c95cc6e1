/** Not needed on Android, where Enter and the space key press any focused element. */
export const keyPressProps = {}
