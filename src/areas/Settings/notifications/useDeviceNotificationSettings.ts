import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { graphQLClient } from '../../../core/graphql/client';
import { logFailure } from '../../../core/store/logFailure';
import { SAFE_TO_RETRY } from '../../../core/timeLimits';
import { UpdateDeviceNotificationStatusDocument } from '../../../graphql/generated/operations';
import { useAppStateChange } from '../../../platform/appState';
import { getDeviceId } from '../../../platform/deviceId';
import { pushPermission } from '../shared/pushPermission';

/** Follows the phone's notification permission, and reports changes to the service. */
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
          context: SAFE_TO_RETRY,
        });
      }
      setIsEnabled(next);
    } finally {
      isReading.current = false;
    }
  };
  // A failed report leaves the state unchanged, so the next reading retries it.
  const update = () => void logFailure(read(), 'The notification permission could not be read');
  const updateOnChange = useEffectEvent(update);

  useEffect(() => {
    const identify = async () => setDeviceId((await getDeviceId()) ?? undefined);
    void logFailure(identify(), 'The phone has no id');
  }, []);
  useEffect(() => updateOnChange(), [deviceId, isEnabled]);
  useAppStateChange((_, next) => {
    if (next === 'active') update();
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
