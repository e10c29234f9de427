import { SvgXml } from 'react-native-svg';

import { useDrawing } from './useDrawing';

/** Ratio of height to width, read from the SVG. */
export const proportionOf = (xml: string) => {
  const [root = ''] = /<svg\b[^>]*>/.exec(xml) ?? [];
  const numbers = (name: string) =>
    (new RegExp(`\\s${name}=["']([^"']+)["']`).exec(root)?.[1] ?? '')
      .trim()
      .split(/[\s,]+/)
      .map(Number.parseFloat);
  const [, , boxWidth, boxHeight] = numbers('viewBox');
  const [width] = numbers('width');
  const [height] = numbers('height');
  return [boxHeight! / boxWidth!, height! / width!].find((proportion) => proportion > 0 && Number.isFinite(proportion));
};

/** An SVG from the web at the given width. Its height follows from its aspect ratio. */
export const WideDrawing = ({ uri, width }: { uri: string; width: number }) => {
  const xml = useDrawing(uri);
  const proportion = xml && proportionOf(xml);
  return proportion ? <SvgXml xml={xml} width={width} height={width * proportion} /> : null;
};
