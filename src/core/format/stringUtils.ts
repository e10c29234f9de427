/** Continues the previous character: second half of an emoji, accent, skin tone, joined emoji. */
const continued = /^(?:[\uDC00-\uDFFF]|[\u0300-\u036F]|\u200D|[\uFE00-\uFE0F]|\uD83C[\uDFFB-\uDFFF])/;

const isInsideCharacter = (text: string, place: number) =>
  place > 0 && (continued.test(text.slice(place, place + 2)) || text[place - 1] === '\u200D');

/** First `length` characters at most, without splitting one. */
const firstCharacters = (text: string, length: number) => {
  let end = Math.max(0, length);
  while (isInsideCharacter(text, end)) end -= 1;
  return text.slice(0, end);
};

export const stringUtils = {
  truncate: (text: string, maxLength: number, ellipsis = '...') =>
    text.length <= maxLength ? text : firstCharacters(text, maxLength - ellipsis.length) + ellipsis,

  isEmpty: (text: string) => text.trim() === '',

  capitalizeFirstLetter: (text: string) => text.charAt(0).toUpperCase() + text.slice(1),

  lowercaseFirstLetter: (text: string) => text.charAt(0).toLocaleLowerCase() + text.slice(1),
};
