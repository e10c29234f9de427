import { useEffect, useRef } from 'react';

import { generalLogger } from '../reporting/loggers';

/** Logs each render of a component, to find out why it renders too often. */
export const useRenderLogger = (name: string) => {
  const count = useRef(0);
  useEffect(() => {
    count.current += 1;
    generalLogger.log(`${name} render count: ${count.current}`);
  });
};
