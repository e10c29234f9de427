import type { TextStyle } from 'react-native';

const fewestCells = 26;
const drawnFontSize = 96;
const grouping = ',';

/**
 * One cell per character, with an empty cell between neighbours where a comma could go, so that digits keep their cells
 * when commas appear or disappear.
 */
export const getCharacterCellData = (amount: string) => {
  const cells = amount.split('').flatMap((character, place, all) => {
    const next = all[place + 1];
    return next === undefined || character === grouping || next === grouping ? [character] : [character, ''];
  });
  const padding = Array.from({ length: Math.max(0, fewestCells - cells.length) }, () => '');
  return [...cells, ...padding];
};

/** Text style at the size at which amounts are rendered, before they are scaled down to fit. */
export const adjustFontStyles = <Style extends TextStyle>(style: Style) => {
  const { fontSize = drawnFontSize, lineHeight = drawnFontSize } = style;
  return { ...style, fontSize: drawnFontSize, lineHeight: (lineHeight * drawnFontSize) / fontSize };
};

const shortest = 2;
const longest = 13;
const smallestScale = 0.4;

export const getAmountScale = (amount: string) => {
  const length = Math.min(Math.max(amount.length, shortest), longest);
  return 1 - ((1 - smallestScale) * (length - shortest)) / (longest - shortest);
};
