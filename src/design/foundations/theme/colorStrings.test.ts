/*
 * Checks the conversions between colour notations, and that invalid input gives a neutral colour
 * and a single report. The reporting function is mocked so that its calls can be counted.
 */
import { throwErrorSafe } from '../../../core/reporting/errors';
import { desaturateColorStr, hexStrToRgbStr, lightenColorStr, rgbStrToHslStr, withAlpha } from './colorStrings';

jest.mock('../../../core/reporting/errors', () => ({ throwErrorSafe: jest.fn() }));

test('colours can be converted from any notation', () => {
  expect(hexStrToRgbStr('#456BF2')).toBe('rgb(69, 107, 242)');
  expect(desaturateColorStr('rgb(255, 0, 0)')).toBe('hsl(0, 0%, 50%)');
  expect(desaturateColorStr('#00FF00')).toBe('hsl(120, 0%, 50%)');
  expect(withAlpha('rgb(196, 202, 249)', 0.9)).toBe('rgba(196, 202, 249, 0.9)');
  // Lightness rises from about 25.1% to 37.6%, which scales 128 and 64 to 192 (C0) and 96 (60).
  expect(lightenColorStr('#804000', 0.5)).toBe('#C06000');
  // Ten times the lightness exceeds 100%, so it is capped, which gives white.
  expect(lightenColorStr('rgb(64, 0, 64)', 9)).toBe('#FFFFFF');
  expect(throwErrorSafe).not.toHaveBeenCalled();
});

// In the nested case, desaturating "#FFF", the inner conversion reports the error and returns
// black, and the outer steps then succeed.
test.each([
  [() => hexStrToRgbStr('#FFF'), 'rgb(0, 0, 0)', 'must be 6 characters'],
  [() => rgbStrToHslStr('rgb(256, 0, 0)'), 'hsl(0, 0%, 0%)', 'invalid R, G, or B value in rgb(256, 0, 0)'],
  [() => desaturateColorStr('#FFF'), 'hsl(0, 0%, 0%)', 'must be 6 characters'],
  [() => lightenColorStr('no colour', 0.1), 'no colour', 'no color'],
])('an invalid colour returns a neutral one and is reported once', (convert, neutral, problem) => {
  jest.mocked(throwErrorSafe).mockClear();
  expect(convert()).toBe(neutral);
  expect(throwErrorSafe).toHaveBeenCalledTimes(1);
  expect(jest.mocked(throwErrorSafe).mock.calls[0]?.[0]).toHaveProperty('message', expect.stringContaining(problem));
});
