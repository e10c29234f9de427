import { useEffect, useState } from 'react';

import { useTriggerDeviceNotificationUpdateDrawer } from './useTriggerDeviceNotificationUpdateDrawer';

const Trigger = ({ end }: { end: (isOver: true) => void }) => {
  const isOver = useTriggerDeviceNotificationUpdateDrawer();
  useEffect(() => {
    if (isOver) end(true);
  }, [isOver, end]);
  return null;
};

/** On the home, which is the first page that people see. Once it has done its work it follows them no more. */
export const DeviceNotifications = () => {
  const [isOver, setIsOver] = useState(false);
  return !isOver && <Trigger end={setIsOver} />;
};
