/** Chart options that turn off the opening animation of lines in the browser. Empty on Android. */
export const lineAnimation = {}
