/*
 * Builds a style sheet and a table of font paths once, at load, from which the sheet and two
 * weights of Inter are served.
 */
import { readFileSync } from 'node:fs';

// The service's own pages use Inter, like the app. They link to "/fonts/inter.css".

const weights = { 400: '400Regular/Inter_400Regular', 600: '600SemiBold/Inter_600SemiBold' };

const styles = Object.keys(weights).map(
  (weight) => `@font-face { font-family: Inter; font-weight: ${weight}; src: url("/fonts/inter-${weight}.ttf") }`,
);

const files = new Map([
  ['/fonts/inter.css', { type: 'text/css', read: () => Buffer.from(styles.join('\n')) }],
  ...Object.entries(weights).map(
    ([weight, file]) =>
      [
        `/fonts/inter-${weight}.ttf`,
        { type: 'font/ttf', read: () => readFileSync(`node_modules/@expo-google-fonts/inter/${file}.ttf`) },
      ] as const,
  ),
]);

export const findFont = (path: string) => {
  const file = files.get(path);
  // Content is read on each call, so a font file is opened only when its path is asked for. An
  // unknown path gives undefined.
  return file && { type: file.type, body: file.read() };
};
