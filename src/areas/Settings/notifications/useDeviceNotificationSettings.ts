import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { graphQLClient } from '../../../core/graphql/client';
import { logFailure } from '../../../core/store/logFailure';
import { MAY_REPEAT } from '../../../core/timeLimits';
import { UpdateDeviceNotificationStatusDocument } from '../../../graphql/generated/operations';
import { useAppStateChange } from '../../../platform/appState';
import { getDeviceId } from '../../../platform/deviceId';
import { pushPermission } from '../shared/pushPermission';

/** Follows the phone's permission to show notifications, and tells the service when it changes. */
export const useDeviceNotificationSettings = () => {
  const [deviceId, setDeviceId] = useState<string>();
  const [isEnabled, setIsEnabled] = useState<boolean>();
  const isReading = useRef(false);

  const read = async () => {
    if (isReading.current) return;
    isReading.current = true;
    try {
      const next = await pushPermission.areEnabled();
      if (isEnabled !== undefined && next !== isEnabled && deviceId) {
        await graphQLClient.mutate({
          mutation: UpdateDeviceNotificationStatusDocument,
          variables: { deviceId, isEnabled: next },
          context: MAY_REPEAT,
        });
      }
      setIsEnabled(next);
    } finally {
      isReading.current = false;
    }
  };
  // What could not be told is told with the next reading.
  const follow = () => void logFailure(read(), 'The permission for notifications was not read');
  const followChange = useEffectEvent(follow);

  useEffect(() => {
    const identify = async () => setDeviceId((await getDeviceId()) ?? undefined);
    void logFailure(identify(), 'The phone has no id');
  }, []);
  useEffect(() => followChange(), [deviceId, isEnabled]);
  useAppStateChange((_, next) => {
    if (next === 'active') follow();
  });

  const toggleDeviceNotification = async () => {
    if (!deviceId) return;
    if (isEnabled) {
      pushPermission.disable();
      return;
    }
    await pushPermission.enable();
    await logFailure(read());
  };
  return { isDeviceNotificationEnabled: isEnabled, toggleDeviceNotification };
};
