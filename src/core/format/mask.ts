/** What a slot of a pattern takes. Any other character in a group takes nothing. */
const slots = new Map([
  ['0', /[0-9]/],
  ['A', /[a-z]/i],
  ['_', /[a-z0-9]/i],
]);

/**
 * The characters of a text that fit a pattern, with the pattern's own between them: `([000]) [000]-[0000]` has ten slots
 * for digits. A part of a text ends with its last character, not with a separator.
 */
export const mask = (pattern: string, value: string) => {
  let masked = '';
  let separators = '';
  let isInGroup = false;
  let at = 0;
  for (let place = 0; place < pattern.length && at < value.length;) {
    const sign = pattern[place]!;
    const typed = value[at]!;
    if (sign === '[' || sign === ']') {
      isInGroup = sign === '[';
      place += 1;
    } else if (isInGroup) {
      if (slots.get(sign)?.test(typed)) {
        masked += separators + typed;
        separators = '';
        place += 1;
      }
      at += 1;
    } else {
      separators += sign;
      place += 1;
      if (sign.toLowerCase() === typed.toLowerCase()) {
        masked += separators;
        separators = '';
        at += 1;
      }
    }
  }
  return masked;
};
