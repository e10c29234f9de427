const isWritten = (character: string) => /[\p{L}\p{N}.]/u.test(character);
const countWritten = (text: string) => text.split('').filter(isWritten).length;

/** Caret position after formatting a typed text: behind the same character as before. */
export const caretInFormatted = (typed: string, caret: number, formatted: string) => {
  let at = 0;
  for (const character of typed.slice(0, caret)) {
    if (!isWritten(character)) continue;
    let next = at;
    while (next < formatted.length && !isWritten(formatted[next]!)) next += 1;
    // Skip characters that the format removed, such as a leading zero.
    if (formatted[next] === character) at = next + 1;
  }
  // Characters added by the format, such as "$0" before the cents, go before the caret.
  while (at === 0 && at < formatted.length && !isWritten(formatted[at]!)) at += 1;
  let surplus = countWritten(formatted.slice(at)) - countWritten(typed.slice(caret));
  for (; surplus > 0; at += 1) if (isWritten(formatted[at]!)) surplus -= 1;
  return at;
};
