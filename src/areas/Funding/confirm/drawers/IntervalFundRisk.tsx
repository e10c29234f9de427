import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { ENABLE_INTERVAL_FUND_RISK_SCREEN } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { IntervalRiskWithdrawalTable } from '../../legal/intervalFunds/IntervalRiskWithdrawalTable';
import { useIntervalFundRisk } from '../../legal/intervalFunds/useIntervalFundRisk';
import { isInvestingInIntervalFunds } from '../../shared/readState';
import { useFundingFlowContext } from '../../shared/useFundingFlowContext';

const useNotice = () => {
  const { state } = useFundingFlowContext();
  const { content } = useIntervalFundRisk();
  return { notice: content?.confirmScreenNotice, isFunded: isInvestingInIntervalFunds(state, content) };
};

/** Warns that part of the deposit can't be withdrawn at any time. */
export const IntervalFundRiskNotice = ({ onInfo }: { onInfo: () => void }) => {
  const trackEvent = useTrackEvent();
  const isOn = useFeatureFlag(ENABLE_INTERVAL_FUND_RISK_SCREEN, false);
  const { notice, isFunded } = useNotice();
  if (!isOn || !isFunded || !notice) return null;
  const explain = () => {
    void trackEvent('tapped-withdrawals-tooltip', { Screen: 'FundingV3/Confirm' });
    onInfo();
  };
  return (
    <>
      <Spacer.V spacing={4} />
      <BorderedBox style={styles.box}>
        <Row.SpaceBetween>
          <VelorText.SubtitleOne>{notice.header}</VelorText.SubtitleOne>
          {notice.drawer && (
            <PressableOpacityV2 aria-label="More about withdrawals" hitSlop={12} onPress={explain}>
              <VelorIcon.InformationCircle width={20} height={20} colorSetting="text.primary" />
            </PressableOpacityV2>
          )}
        </Row.SpaceBetween>
        <Spacer.V spacing={1} />
        <VelorText.BodyTwo color="text.secondary">{notice.text}</VelorText.BodyTwo>
      </BorderedBox>
    </>
  );
};

export const IntervalFundRiskDrawer = ({ show, onDismiss }: { show: boolean; onDismiss: () => void }) => {
  const copy = useNotice().notice?.drawer;
  return (
    <Drawer show={show} onDismiss={onDismiss} title={copy?.header ?? 'Withdrawal Restrictions'}>
      <VelorText.BodyOne color="text.secondary">
        {copy?.subheader ??
          'At least one strategy in your investment only permits limited withdrawals on a quarterly basis.'}
      </VelorText.BodyOne>
      <Spacer.V spacing={5} />
      <IntervalRiskWithdrawalTable />
      <Spacer.V spacing={8} />
      <VDLButton variant="primary" text="Got It" onPress={onDismiss} />
    </Drawer>
  );
};

const styles = StyleSheet.create({ box: { padding: 16 } });
