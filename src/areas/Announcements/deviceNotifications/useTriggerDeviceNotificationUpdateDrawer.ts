import { useEffect, useState } from 'react';

import { graphQLClient } from '../../../core/graphql/client';
import { currentSession } from '../../../core/session';
import { logFailure } from '../../../core/store/logFailure';
import { useIsAnySheetPresent } from '../../../design/widgets/modals/presentSheets';
import {
  DeviceNotificationDrawerPopupDocument,
  UpdateDeviceNotificationStatusDocument,
} from '../../../graphql/generated/operations';
import { useNavigationFocus } from '../../../navigation/hooks';
import { getDeviceId } from '../../../platform/deviceId';
import { useGlobalDrawer } from '../../../sdui/globalDrawer/useGlobalDrawer';
import { pushPermission } from '../../Settings/shared/pushPermission';
import type { Invitation } from './DeviceNotificationsDrawer';

type Device = { deviceId: string; isEnabled: boolean };

type Answer = Device & { session: number; invitation?: Invitation };

type Progress = { isRequested: boolean; isReported: boolean; answer?: Answer };

const begin = (): Progress => ({ isRequested: false, isReported: false });

/** Kept outside the component, because the home mounts again after each unlock, but the user is only asked once. */
const sharedProgress = begin();

const readDevice = async (): Promise<Device | undefined> => {
  const [deviceId, isEnabled] = await Promise.all([getDeviceId(), pushPermission.areEnabled()]);
  return deviceId ? { deviceId, isEnabled } : undefined;
};

const useDevice = () => {
  const [device, setDevice] = useState<Device>();
  useEffect(() => void logFailure(readDevice().then(setDevice)), []);
  return device;
};

const requestInvitation = async (device: Device, ignoreDaysBetweenPopups?: boolean): Promise<Answer | undefined> => {
  const session = currentSession();
  const { data } = await graphQLClient.query({
    query: DeviceNotificationDrawerPopupDocument,
    variables: { ...device, ignoreDaysBetweenPopups },
    fetchPolicy: 'network-only',
  });
  if (!data?.userSettings) return undefined;
  const { title, body, primaryAction, secondaryAction } = data.userSettings.enablePushNotificationDrawer ?? {};
  const invitation = data.userSettings.enablePushNotificationDrawer
    ? { title, body, primaryLabel: primaryAction?.label, secondaryLabel: secondaryAction?.label }
    : undefined;
  return { ...device, session, invitation };
};

const report = ({ deviceId, isEnabled, invitation }: Answer) =>
  graphQLClient.mutate({
    mutation: UpdateDeviceNotificationStatusDocument,
    variables: { deviceId, isEnabled, isShowingPopup: Boolean(invitation) },
  });

const DELAY = 1500;

/**
 * Reports to the service whether notifications are on. If the service wants it, opens an invitation to turn them on,
 * once the page is in front and no other sheet covers it. Returns true when all is done.
 */
export const useTriggerDeviceNotificationUpdateDrawer = ({
  ignoreDaysBetweenPopups,
}: { ignoreDaysBetweenPopups?: boolean } = {}) => {
  const isFocused = useNavigationFocus();
  const { openDrawer } = useGlobalDrawer();
  const device = useDevice();
  const [progress] = useState(() => (ignoreDaysBetweenPopups ? begin() : sharedProgress));
  const [answer, setAnswer] = useState(progress.answer);
  const isCovered = useIsAnySheetPresent() || !isFocused;

  useEffect(() => {
    if (!isFocused || !device || progress.isRequested) return;
    Object.assign(progress, { isRequested: true });
    const saveAnswer = (arrived?: Answer) => {
      Object.assign(progress, { answer: arrived });
      setAnswer(arrived);
    };
    void logFailure(requestInvitation(device, ignoreDaysBetweenPopups).then(saveAnswer));
  }, [isFocused, device, progress, ignoreDaysBetweenPopups]);

  useEffect(() => {
    if (!isFocused || !answer || progress.isReported) return;
    Object.assign(progress, { isReported: true });
    void logFailure(report(answer));
  }, [isFocused, answer, progress]);

  const invitation = answer?.invitation;
  useEffect(() => {
    if (!invitation || isCovered || answer?.session !== currentSession()) return undefined;
    const timer = setTimeout(() => {
      Object.assign(progress, { answer: undefined });
      setAnswer(undefined);
      openDrawer('deviceNotifications', invitation);
    }, DELAY);
    return () => clearTimeout(timer);
  }, [invitation, isCovered, answer, progress, openDrawer]);
  return progress.isReported && !invitation;
};
