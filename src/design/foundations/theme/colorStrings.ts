/*
 * Converts colour strings between hex, RGB and HSL, and changes their saturation, lightness or
 * opacity. Most functions run inside `compute`, which turns an exception into a report and a
 * fallback. Nested conversions therefore continue with the fallback of the inner one, and the
 * error is reported once.
 */
import { processColor } from 'react-native';

import { throwErrorSafe } from '../../../core/reporting/errors';

/**
 * Hue in degrees from 0 to 360, saturation and lightness in percent.
 */
interface Hsl {
  h: number;
  s: number;
  l: number;
}

/** Reports an invalid colour and returns the fallback, so that the page still renders. */
const compute = <Result>(problem: string, neutral: Result, attempt: () => Result) => {
  try {
    return attempt();
  } catch (error) {
    throwErrorSafe(new Error(`${problem}: ${(error as Error).message}`));
    return neutral;
  }
};

const numbersIn = (color: string, form: 'rgb' | 'hsl') => {
  // For "rgb(69, 107, 242)" this leaves "69, 107, 242". The form must be followed directly by "(",
  // so "rgba(" doesn't count as "rgb(" and throws.
  const [, numbers] = color.split(')')[0]!.split(`${form}(`);
  if (numbers === undefined) throw new Error(`it has no "${form}("`);
  return numbers.split(',').map((text) => Number(text.replace('%', '')));
};

export const rgbStrToVals = (color: string) =>
  compute(`Error when trying to parse RGB values from color string ${color}`, { r: 0, g: 0, b: 0 }, () => {
    const [r = NaN, g = NaN, b = NaN] = numbersIn(color, 'rgb');
    return { r, g, b };
  });

export const hslStrToVals = (color: string) =>
  compute(`Error when trying to parse HSL values from color string ${color}`, { h: 0, s: 0, l: 0 }, () => {
    const [h = NaN, s = NaN, l = NaN] = numbersIn(color, 'hsl');
    return { h, s, l };
  });

export const hexStrToRgbStr = (color: string) =>
  compute(`Error when trying to convert Hex string ${color} to RGB string`, 'rgb(0, 0, 0)', () => {
    const digits = color.replace('#', '');
    if (digits.length !== 6) throw new Error('incorrect input -- must be 6 characters');
    const [r, g, b] = [0, 2, 4].map((start) => parseInt(digits.slice(start, start + 2), 16));
    return `rgb(${r}, ${g}, ${b})`;
  });

const toHsl = (red: number, green: number, blue: number): Hsl => {
  const [r, g, b] = [red / 255, green / 255, blue / 255];
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const range = max - min;
  const l = (100 * (max + min)) / 2;
  // Greys have no hue. Returning here also avoids dividing by zero below, for black and white too.
  if (!range) return { h: 0, s: 0, l };

  // Position on the colour wheel in steps of 60 degrees, counted from the strongest channel. For
  // rgb(69, 107, 242) blue is strongest: 4 + (69 - 107) / 173 = 3.78, about 227 degrees. It is
  // negative only for reds with more blue than green, hence the added 360.
  const sector = max === r ? (g - b) / range : max === g ? 2 + (b - r) / range : 4 + (r - g) / range;
  const s = (100 * range) / (l <= 50 ? max + min : 2 - max - min);
  return { h: sector * 60 + (sector < 0 ? 360 : 0), s, l };
};

const hslText = ({ h, s, l }: Hsl) => `hsl(${h}, ${s}%, ${l}%)`;

export const rgbStrToHslStr = (color: string) =>
  compute(`Error when trying to convert RGB string ${color} to HSL string`, 'hsl(0, 0%, 0%)', () => {
    const { r, g, b } = rgbStrToVals(color);
    if ([r, g, b].some((value) => value < 0 || value > 255)) throw new Error(`invalid R, G, or B value in ${color}`);
    return hslText(toHsl(r, g, b));
  });

export const desaturateColorStr = (color: string) =>
  compute(`Error when trying to desaturate color ${color}`, 'hsl(0, 0%, 0%)', () => {
    // A function, so that a colour already in HSL isn't parsed as hex, which would report an
    // error.
    const toHslStr = () => rgbStrToHslStr(color.includes('rgb') ? color : hexStrToRgbStr(color));
    return hslText({ ...hslStrToVals(color.includes('hsl') ? color : toHslStr()), s: 0 });
  });

const toHex = ({ h, s, l }: Hsl) => {
  // How far the channels may lie above or below the lightness.
  const reach = (s / 100) * Math.min(l / 100, 1 - l / 100);
  const channel = (offset: number) => {
    // For hue 30 the places are 1 for red, 9 for green and 5 for blue, which puts red at the top
    // of the reach, green in the middle and blue at the bottom.
    const place = (offset + h / 30) % 12;
    const value = l / 100 - reach * Math.max(-1, Math.min(place - 3, 9 - place, 1));
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(0)}${channel(8)}${channel(4)}`.toUpperCase();
};

/** Increases lightness by a ratio of its current value. */
export const lightenColorStr = (color: string, ratio: number) =>
  compute(`Error when trying to lighten color ${color}`, color, () => {
    const argb = processColor(color);
    if (typeof argb !== 'number') throw new Error('it is no color');
    // The masks drop the alpha bits and also work when the platform gives a negative number.
    const { h, s, l } = toHsl((argb >> 16) & 255, (argb >> 8) & 255, argb & 255);
    return toHex({ h, s, l: Math.min(100, l * (1 + ratio)) });
  });

/** Adds an opacity to "rgb(r, g, b)". */
export const withAlpha = (color: string, alpha: number) => {
  // Needs a comma and a space between the numbers. A hex colour has no "(" and throws here,
  // outside `compute`.
  const [r, g, b] = color.split('(')[1]!.split(')')[0]!.split(', ').map(Number);
  return `rgba(${r}, ${g}, ${b}, ${alpha})`;
};
