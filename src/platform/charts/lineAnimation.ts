/** Empty on Android. In the browser, lines appear without an opening animation. */
export const lineAnimation = {}
