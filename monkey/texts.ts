// Texts that people should never see.
const odd: [RegExp, string][] = [
  [/\bundefined\b|\bNaN\b|\bnull\b|\[object|Invalid Date|Infinity|function \(/, 'no word for people'],
  [/\{\{?\w*\}?\}|%[sd]\b|\$\{|<\/?\w+>/, 'a placeholder'],
  [/\b[A-Z]{2,}_[A-Z_]{2,}\b|\b[a-z]+(\.[a-zA-Z_]+){2,}\b(?<!example)/, 'a raw key'],
  [/.\$(?![\d•*-])(?=\S*\s|$)(?! Return)/, 'an amount without a number'],
  [/\$-\d|--\$|\de\+\d|\$[\d,]+\.\d{3}/, 'an odd amount'],
];

export const findOddText = (text: string) => odd.find(([pattern]) => pattern.test(text))?.[1];

/** Removes numbers, so that the same finding with other amounts counts once. */
export const withoutNumbers = (text: string) => text.split('\n')[0]!.replace(/\d+/g, '0').slice(0, 200);
