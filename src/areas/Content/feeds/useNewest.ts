import { useState } from 'react';

/** The newest value that there was: answers may lack it. */
export const useNewest = <Value>(value: Value | null | undefined) => {
  const [newest, setNewest] = useState(value);
  if (value && value !== newest) setNewest(value);
  return value ?? newest;
};
