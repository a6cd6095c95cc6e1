/** Turns off the opening animation of lines, because Safari would keep the lines hidden afterwards. */
export const lineAnimation = { animation: false }
