import { type PropsWithChildren, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { graphQLClient } from '../../core/graphql/client';
import { generalLogger } from '../../core/reporting/loggers';
import { logFailure } from '../../core/store/logFailure';
import { AppCover } from '../../design/widgets/modals/ModalContent';
import { watchConnection } from '../../platform/connection';
import { useInert } from '../../platform/inert';
import { useBackPressOnMount } from '../hooks';
import { BoundaryTemplate } from './BoundaryTemplate';

/** Retries the queries that failed while offline. */
const retryFailedQueries = () => {
  for (const query of graphQLClient.getObservableQueries('active')) {
    if (query.getCurrentResult().error) void logFailure(query.refetch());
  }
};

const useIsOffline = () => {
  const [isOffline, setIsOffline] = useState(false);
  useEffect(
    () =>
      watchConnection((isConnected) => {
        generalLogger.info(`internet connection changed isConnected = ${isConnected}`);
        setIsOffline(!isConnected);
      }),
    [],
  );
  return isOffline;
};

const Offline = () => {
  // Blocks the back button: it would close the hidden page and lose what was typed there.
  useBackPressOnMount(() => true);
  return (
    <View style={StyleSheet.absoluteFill}>
      <BoundaryTemplate
        title="You’ve lost internet connection."
        body="We recommend connecting to the internet then restarting the app."
      />
    </View>
  );
};

/** Covers the app while offline. The pages stay mounted, so typed text is kept. */
export const NetworkBoundary = ({ children }: PropsWithChildren) => {
  const isOffline = useIsOffline();
  useEffect(() => {
    if (!isOffline) return undefined;
    Keyboard.dismiss();
    return retryFailedQueries;
  }, [isOffline]);
  const cover = isOffline && <Offline />;
  return (
    <View style={styles.fill}>
      <View {...useInert(isOffline)} style={styles.fill}>
        <AppCover value={cover}>{children}</AppCover>
      </View>
      {cover}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
