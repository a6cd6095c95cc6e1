/** Turns off the opening animation of lines, because Safari would leave them hidden after it. */
export const lineAnimation = { animation: false }
