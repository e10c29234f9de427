import { useEffect, useState } from 'react';
import { fetchText } from 'react-native-svg';

import { generalLogger } from '../../core/reporting/loggers';

export const noteBadDrawing = (error: unknown) => generalLogger.warn('A drawing could not be loaded', error);

/** The text of a vector drawing from the web. The one before stays until it has come. */
export const useDrawing = (uri: string | null) => {
  const [xml, setXml] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const text = await fetchText(uri ?? undefined);
      if (!isCurrent) return;
      // A gateway answers with a page of its own, and says that all is well.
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
