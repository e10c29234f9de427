import { StyleSheet, View } from 'react-native';

import { refetchActive } from '../../../core/graphql/refetchActive';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';

// Refetches all feeds: others on the page have often failed too, without showing it.
const retry = () =>
  void logFailure(
    refetchActive('HomeNotifications', 'AskVelorFeed', 'PortfolioUpdates', 'News'),
    'A feed could not be loaded again',
  );

export const ErrorMessage = () => {
  // The Inbox tab never unmounts, so a failure would stay.
  useRefreshOnReturn(retry);
  return (
    <View style={styles.message}>
      <VelorText.BodyOne centered>Sorry, there was an error fetching this information.</VelorText.BodyOne>
      <Spacer.V spacing={3} />
      <View>
        <Buttons.Link text="Try Again" onPress={retry} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  message: { minHeight: 180, padding: 20, justifyContent: 'center', alignItems: 'center' },
});
