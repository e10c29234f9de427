import { useEffect, useState } from 'react';
import { fetchText, SvgXml } from 'react-native-svg';

import { generalLogger } from '../../core/reporting/loggers';

/** Height to width of a vector drawing, as its own box has them. */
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

/** A vector drawing from the web that is so wide, and as high as it must be for that. */
export const WideDrawing = ({ uri, width }: { uri: string; width: number }) => {
  const [loaded, setLoaded] = useState<{ uri: string; xml: string }>();
  useEffect(() => {
    let isCurrent = true;
    fetchText(uri)
      .then((xml) => isCurrent && xml && setLoaded({ uri, xml }))
      .catch((error: unknown) => generalLogger.warn('A drawing could not be loaded', error));
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  // The one of the other mode stays until this one is there.
  const proportion = loaded && proportionOf(loaded.xml);
  return proportion ? <SvgXml xml={loaded.xml} width={width} height={width * proportion} /> : null;
};
