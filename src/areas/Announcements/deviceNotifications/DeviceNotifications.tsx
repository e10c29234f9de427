import { useEffect, useState } from 'react';

import { useTriggerDeviceNotificationUpdateDrawer } from './useTriggerDeviceNotificationUpdateDrawer';

const Trigger = ({ end }: { end: (isOver: true) => void }) => {
  const isDone = useTriggerDeviceNotificationUpdateDrawer();
  useEffect(() => {
    if (isDone) end(true);
  }, [isDone, end]);
  return null;
};

/** Runs on the home page until its work is done, then unmounts the hook. */
export const DeviceNotifications = () => {
  const [isOver, setIsOver] = useState(false);
  return !isOver && <Trigger end={setIsOver} />;
};
