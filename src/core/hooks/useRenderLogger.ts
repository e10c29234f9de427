import { useEffect, useRef } from 'react';

import { generalLogger } from '../reporting/loggers';

/** Notes each time that the component was drawn: for finding out why it is drawn too often. */
export const useRenderLogger = (name: string) => {
  const count = useRef(0);
  useEffect(() => {
    count.current += 1;
    generalLogger.log(`${name} render count: ${count.current}`);
  });
};
