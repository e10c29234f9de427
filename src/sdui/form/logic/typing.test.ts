import { formatDateForDisplay } from '../../../core/format/dateOfBirth';
import { caretInFormatted } from '../../../design/widgets/inputs/caret';
import { formatCurrency, formatDate } from './textInput';

const currency = (text: string) => String(formatCurrency(text));
const date = (text: string) => String(formatDate(text));
const birthday = (text: string) => formatDateForDisplay(text).formatted;

/** Types keys at the "|" in a text; "<" deletes backwards. */
const edit = (format: (text: string) => string, start: string, keys: string) =>
  keys.split('').reduce((shown, key) => {
    const [before = '', after = ''] = shown.split('|');
    const typed = key === '<' ? before.slice(0, -1) : before + key;
    const formatted = format(typed + after);
    const caret = caretInFormatted(typed + after, typed.length, formatted);
    return `${formatted.slice(0, caret)}|${formatted.slice(caret)}`;
  }, start);

test.each([
  [currency, '|', '1234567.89', '$1,234,567.89|'],
  [currency, '$12,3|45', '<9', '$12,9|45'],
  [currency, '$1|.50', '<2', '$2|.50'],
  [currency, '$1,|234', '<<9', '$9|,234'],
  [currency, '$1|,234', '00', '$100|,234'],
  [currency, '$1.|50', '9', '$1.9|5'],
  [currency, '$|1,234', '05', '$5|1,234'],
  [date, '01/31|/1990', '<0', '01/30|/1990'],
  [date, '01/31|/1990', '<<30', '01/30|/1990'],
  [date, '|01/31/1990', '', '|01/31/1990'],
  [birthday, '01 / 31| / 1990', '<<30', '01 / 30| / 1990'],
  [birthday, '|', '01301990', '01 / 30 / 1990|'],
])('a correction in the middle of a text changes nothing else', (format, start, keys, end) => {
  expect(edit(format, start, keys)).toBe(end);
});
