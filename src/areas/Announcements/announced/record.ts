import { createContext, useContext, useEffect, useState } from 'react';

import { useNavigationFocus } from '../../../navigation/hooks';

/** The announcement that a drawer belongs to, as the service sent it. */
export const AnnouncedRecord = createContext<object>({});

const viewed = new WeakSet<object>();

/**
 * Whether the announcement is shown for the first time. An unlock mounts its drawer again, but with the same record.
 */
export const useIsFirstView = () => {
  const record = useContext(AnnouncedRecord);
  const isFocused = useNavigationFocus();
  const [isFirst] = useState(() => isFocused && !viewed.has(record));
  useEffect(() => {
    if (isFirst) viewed.add(record);
  }, [isFirst, record]);
  return isFirst;
};
