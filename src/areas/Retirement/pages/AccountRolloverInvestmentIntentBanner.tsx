import { StyleSheet, View } from 'react-native';

import { ENABLE_ROLLOVER_AUTO_INVEST_NATIVE } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLCallout } from '../../../design/widgets/feedback/VDLCallout';
import { useAccountRolloverInvestmentIntentQuery } from '../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { webAddress } from '../webAddress';

/** Planned investment of a rollover's money, as it is now: investors change it on the web site. */
export const useInvestmentIntent = (accountId: string) => {
  const { data, refetch } = useAccountRolloverInvestmentIntentQuery({
    variables: { accountId },
    fetchPolicy: 'cache-and-network',
  });
  useRefreshOnReturn(refetch);
  return data;
};

const Shown = ({ accountId }: { accountId: string }) => {
  const dispatch = useDispatch();
  const data = useInvestmentIntent(accountId);
  if (!data) return null;
  const investmentIntent = data.accountRolloverInvestmentIntent?.investmentIntent;
  const view = () =>
    dispatch(goto('RolloverAutoInvestReviewScreen', { accountId, investmentIntent: investmentIntent! }));
  return (
    <>
      <Spacer.V spacing={6} />
      <VDLCallout kind="info">
        <View style={styles.content}>
          <VelorIcon.InformationCircle width={20} height={20} colorSetting="accent.core" />
          <View style={styles.texts}>
            <VelorText.SubtitleTwo>
              {investmentIntent ? 'We’ll invest your rollover funds when received' : 'Select your allocation'}
            </VelorText.SubtitleTwo>
            {!investmentIntent && (
              <VelorText.BodyTwo color="text.secondary">
                {`Log in to ${webAddress} on your computer to schedule your investment allocation. Otherwise, your funds will be deposited into Velor Cash Reserve.`}
              </VelorText.BodyTwo>
            )}
          </View>
          {investmentIntent && (
            <VelorText.Button color="accent.core" onPress={view} hitSlop={16} style={styles.view}>
              View
            </VelorText.Button>
          )}
        </View>
      </VDLCallout>
    </>
  );
};

/** True until the planned investment is known, whose banner pushes down the page below it. */
export const useIsIntentMissing = (accountId: string) => {
  const isEnabled = useFeatureFlag(ENABLE_ROLLOVER_AUTO_INVEST_NATIVE, false);
  const { data, loading } = useAccountRolloverInvestmentIntentQuery({
    variables: { accountId },
    skip: !isEnabled || !accountId,
  });
  return loading && !data;
};

/** Planned investment of a rollover's money. Renders nothing until it is known. */
export const AccountRolloverInvestmentIntentBanner = ({ accountId }: { accountId: string }) =>
  useFeatureFlag(ENABLE_ROLLOVER_AUTO_INVEST_NATIVE, false) && accountId ? <Shown accountId={accountId} /> : null;

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 16 },
  view: { alignSelf: 'center' },
  texts: { flex: 1, gap: 4 },
});
