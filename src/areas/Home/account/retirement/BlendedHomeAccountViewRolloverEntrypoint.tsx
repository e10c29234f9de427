import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { gotoRolloverEntry } from '../../../../core/navigation/places';
import { useDispatch } from '../../../../core/store/hooks';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { isRetirementAccount } from './accountTypes';
import { useRecentRetirementActivity } from './useRecentRetirementActivity';

const EntrypointFragment = graphql(`
  fragment BlendedHomeAccountViewRolloverEntrypoint_QueryFragment on Query {
    account(accountId: $accountId) {
      accountType
      accountId
    }
  }
`);

const BeginRolloverEntrypoint = () => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const begin = () => {
    void trackEvent('retirement-rollover-wizard-entry-point--tap');
    dispatch(gotoRolloverEntry());
  };
  return (
    <PressableOpacityV2 onPress={begin}>
      <BorderedBox style={styles.row}>
        <VelorIcon.CashStack width={24} height={24} />
        <VelorText.BodyOne style={styles.text}>Start a rollover today!</VelorText.BodyOne>
        <VelorText.Button color="text.hyperlink">Start</VelorText.Button>
      </BorderedBox>
    </PressableOpacityV2>
  );
};

const BlendedHomeAccountViewRolloverEntrypointContainer = ({ accountId }: { accountId: string }) => {
  const { shouldShow: isRollingOver } = useRecentRetirementActivity({ accountId });
  return isRollingOver ? null : <BeginRolloverEntrypoint />;
};

/** Invites the owner of a retirement account to bring in money from elsewhere, unless a rollover is pending. */
export const BlendedHomeAccountViewRolloverEntrypoint = ({
  coreQuery,
}: {
  coreQuery: FragmentType<typeof EntrypointFragment>;
}) => {
  const { account } = getFragmentData(EntrypointFragment, coreQuery);
  if (!account?.accountId || !isRetirementAccount(account.accountType)) return null;
  return <BlendedHomeAccountViewRolloverEntrypointContainer accountId={account.accountId} />;
};

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
