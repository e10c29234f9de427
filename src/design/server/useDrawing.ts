import { useEffect, useState } from 'react';
import { fetchText } from 'react-native-svg';

import { generalLogger } from '../../core/reporting/loggers';

export const noteBadDrawing = (error: unknown) => generalLogger.warn('A drawing could not be loaded', error);

/** Source text of an SVG from the web. Keeps the previous one until the new one has loaded. */
export const useDrawing = (uri: string | null) => {
  const [xml, setXml] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const text = await fetchText(uri ?? undefined);
      if (!isCurrent) return;
      // Gateways can return their own page with status 200.
      if (text !== null && !/<svg\b/.test(text)) throw new TypeError('The answer is no drawing');
      setXml(text ?? undefined);
    };
    load().catch((error: unknown) => {
      noteBadDrawing(error);
      if (isCurrent) setXml(undefined);
    });
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return xml;
};
