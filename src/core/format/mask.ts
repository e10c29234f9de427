/** Characters that each pattern symbol accepts. Other symbols in a group accept nothing. */
const slots = new Map([
  ['0', /[0-9]/],
  ['A', /[a-z]/i],
  ['_', /[a-z0-9]/i],
]);

/**
 * Inserts a text's characters into a pattern: `([000]) [000]-[0000]` takes ten digits. A partial result never ends with
 * a separator.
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
