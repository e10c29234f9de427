import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { getVelorAppInfo } from '../../core/appInfo';
import { otaLogger } from '../../core/reporting/loggers';
import { Row } from '../../design/foundations/layout/Layout';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { Buttons } from '../../design/widgets/buttons/older/Buttons';
import { errorReporter } from '../../platform/errorReporter';
import { updates } from '../../platform/updates';
import { fetchOtaAndPossiblyReload } from './fetchUpdate';

type Status = 'LOADING' | 'UPDATE_AVAILABLE' | 'NO_UPDATE_AVAILABLE' | 'ROLLBACK' | 'ERROR';

const askForStatus = async (): Promise<Status> => {
  try {
    const { isAvailable, isRollback } = await updates.check();
    if (isRollback) return 'ROLLBACK';
    return isAvailable ? 'UPDATE_AVAILABLE' : 'NO_UPDATE_AVAILABLE';
  } catch (error) {
    otaLogger.warn(`Error checking for OTA: ${String(error)}`);
    errorReporter.captureException(error, { tags: { ota: true } });
    return 'ERROR';
  }
};

const useStatus = () => {
  const [status, setStatus] = useState<Status>('LOADING');
  useEffect(() => {
    void askForStatus().then(setStatus);
  }, []);
  const checkAgain = () => {
    setStatus('LOADING');
    void askForStatus().then(setStatus);
  };
  return { status, checkAgain };
};

const getLaunchType = () => {
  if (updates.isEmergencyLaunch) return 'FALLBACK';
  return updates.isEmbeddedLaunch ? 'EMBEDDED' : 'OTA';
};

const Information = () => {
  const { status, checkAgain } = useStatus();
  const launchType = getLaunchType();
  const { updateId } = updates;
  return (
    <View>
      <VelorText.Caption>{`Store version: ${getVelorAppInfo().storeVersion}`}</VelorText.Caption>
      <VelorText.Caption>{`Runtime version: ${updates.runtimeVersion}`}</VelorText.Caption>
      <VelorText.Caption>{`Channel: ${updates.channel}`}</VelorText.Caption>
      <VelorText.Caption>{`LaunchType: ${launchType}${updateId ? ` - ${updateId}` : ''}`}</VelorText.Caption>
      <Row>
        <VelorText.Caption>{`Pending OTA Status: ${status}`}</VelorText.Caption>
        <Spacer.H spacing={1} />
        {status === 'UPDATE_AVAILABLE' ? (
          <Buttons.Text text="Update" onPress={() => void fetchOtaAndPossiblyReload()} />
        ) : (
          <Buttons.Text text="Check Again" onPress={checkAgain} />
        )}
      </Row>
      {launchType === 'OTA' && (
        <VelorText.Caption>To reset to embedded JSON (no OTA), uninstall and reinstall the app.</VelorText.Caption>
      )}
    </View>
  );
};

/** Shows the running build and update, and checks for a newer one. */
export const OTADebugMenu = ({ closeDebugMenu }: { closeDebugMenu: () => void }) => (
  <View>
    <Spacer.V spacing={2} variant="divider" />
    <Information />
    <Spacer.V spacing={2} />
    <Row>
      <Buttons.Alternate text="Exit Debug Menu" onPress={closeDebugMenu} />
    </Row>
  </View>
);
