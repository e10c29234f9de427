import { StyleSheet, View } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { List } from '../../../../design/widgets/list/List';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';
import { LoadingPart } from '../../../../design/widgets/loading/LoadingPart';
import { AccountCapitalUnavailable } from '../../account/AccountCapitalUnavailable';

const FakeAccountItem = () => (
  <Row.SpaceBetween style={styles.row}>
    <LoaderBox animated style={styles.label} />
    <View style={styles.values}>
      <LoaderBox animated style={styles.balance} />
      <LoaderBox animated style={styles.change} />
    </View>
  </Row.SpaceBetween>
);

/** Placeholder for the total and the accounts of the blended home. */
export const BlendedHomeCapitalOverviewLoading = () => (
  <LoadingPart>
    <Spacer.V spacing={5} />
    <AccountCapitalUnavailable />
    <List useTopLine>
      <FakeAccountItem />
      <FakeAccountItem />
      <FakeAccountItem />
    </List>
  </LoadingPart>
);

const styles = StyleSheet.create({
  // Same height as an account row, so that nothing below moves when the accounts arrive.
  row: { minHeight: 57 },
  label: { width: 120, height: 20 },
  values: { alignItems: 'flex-end', gap: 6 },
  balance: { width: 90, height: 18 },
  change: { width: 50, height: 12 },
});
