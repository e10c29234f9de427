import { StyleSheet, View } from 'react-native';

import { refetchActive } from '../../../core/graphql/refetchActive';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';

// What stands beside a feed has mostly failed with it, and leaves no trace.
const askAgain = () =>
  void logFailure(
    refetchActive('HomeNotifications', 'AskVelorFeed', 'PortfolioUpdates', 'News'),
    'A feed could not be loaded again',
  );

export const ErrorMessage = () => {
  // The Inbox is drawn once, and would keep a failure.
  useRefreshOnReturn(askAgain);
  return (
    <View style={styles.message}>
      <VelorText.BodyOne centered>Sorry, there was an error fetching this information.</VelorText.BodyOne>
      <Spacer.V spacing={3} />
      <View>
        <Buttons.Link text="Try Again" onPress={askAgain} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  message: { minHeight: 180, padding: 20, justifyContent: 'center', alignItems: 'center' },
});
