/*
 * Lists account labels with unanimated boxes in place of the balances. A press stores the row's
 * label in state, which shows a toast above that row until a timer clears it. The whole list
 * shares this one state, so a press on another row moves the toast there.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorColors } from '../../../../design/foundations/theme/legacyPalette.data';
import { Toast } from '../../../../design/widgets/feedback/Toast';
import { List } from '../../../../design/widgets/list/List';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';
import { Defined } from '../../../../utils/filters';

interface PlaceholderAccountsProps {
  /**
   * The label is both the React key and the mark of the pressed row, so it has to be unique within
   * the list. Two rows with the same label would show the toast together.
   */
  accounts?: readonly ({ accountLabel: string | null } | null)[] | null;
  toastMessage?: string;
}

/**
 * In milliseconds, as setTimeout takes it.
 */
const timeToRead = 5000;

/** The accounts without their balances. A press on one explains why. */
export const PlaceholderAccounts = ({ accounts, toastMessage }: PlaceholderAccountsProps) => {
  // Undefined means that no row is explained. Null is a real value here, since a label may be
  // null, so the effect compares with undefined and doesn't test for a falsy value.
  const [explained, setExplained] = useState<string | null>();
  // Runs when the label changes. A press on row B three seconds after row A clears A's timer and
  // gives B its full five seconds. Another press on A leaves the state as it is, so A's timer runs
  // on unchanged.
  useEffect(() => {
    if (explained === undefined) return undefined;
    const timer = setTimeout(() => setExplained(undefined), timeToRead);
    // Also stops the timer when the list goes away, so it can't set state after that.
    return () => clearTimeout(timer);
  }, [explained]);

  // Missing and empty accounts both draw nothing, not even the list's top line. The check follows
  // the hooks, which have to run on each render.
  if (!accounts?.length) return null;
  return (
    <List useTopLine>
      {accounts.filter(Defined).map(({ accountLabel }) => (
        <View key={accountLabel}>
          {/* Above the pressed row, so that it is visible. */}
          {explained === accountLabel && (
            <Toast message={toastMessage} backgroundColor={VelorColors.dark[50]} iconColor="white" textColor="white" />
          )}
          <PressableOpacityV2 onPress={() => setExplained(accountLabel)} style={styles.row}>
            <VelorText.SubtitleOne color="text.tertiary" style={styles.label}>
              {accountLabel}
            </VelorText.SubtitleOne>
            <View style={styles.values}>
              <LoaderBox style={styles.balance} />
              <LoaderBox style={styles.change} />
            </View>
          </PressableOpacityV2>
        </View>
      ))}
    </List>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 51, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
  values: { alignItems: 'flex-end', gap: 6 },
  balance: { width: 90, height: 18 },
  change: { width: 50, height: 12 },
});
