import { StyleSheet, View } from 'react-native';

import { RECURRING_TRANSFERS_DISCLOSURES_URL } from '../../../core/links';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Announced } from '../../../design/widgets/feedback/Announced';
import { TemplateElements } from '../../../design/widgets/page/templates';
import { openLink } from '../../../navigation/openLink';
import { announce } from '../../../platform/announce';
import { InfoText } from '../shared/amount/InfoText';
import { useFundingAccount } from '../shared/useFundingAccount';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { ReplaceRecurringInvestmentDrawer } from './drawers/ReplaceRecurringInvestmentDrawer';
import { VerifyEmailDrawer } from './drawers/VerifyEmailDrawer';
import { WithdrawaHoldWarningDrawer } from './drawers/WithdrawaHoldWarningDrawer';
import { useConfirmFunding } from './useConfirmFunding';
import { useContributionProblem } from './useContribution';
import type { FinalDeposit } from './useFinalDeposit';

const Terms = () => {
  const dispatch = useDispatch();
  return (
    <VelorText.Caption centered>
      {'All investments are subject to '}
      <VelorUnderline onPress={() => dispatch(goto('FundingV3/CryptoRiskDisclosure'))}>risk disclosures</VelorUnderline>
      {' as well as '}
      <VelorUnderline onPress={() => void dispatch(openLink(RECURRING_TRANSFERS_DISCLOSURES_URL))}>
        additional terms
      </VelorUnderline>
    </VelorText.Caption>
  );
};

export const ConfirmFooter = ({ deposit }: { deposit: FinalDeposit }) => {
  const { movementId } = useFundingFlowContext().state;
  const { sourceLabel } = useFundingAccount();
  const problem = useContributionProblem(deposit.total);
  const { isWaiting, fundingInProgress, asked, hold, close, confirm, submitDespiteHold, replaceSchedule } =
    useConfirmFunding(deposit);
  return (
    <TemplateElements.Footer variant="bordered">
      <Announced text={problem?.value ?? ''}>
        {problem && (
          <View style={styles.problem}>
            <InfoText {...problem} />
          </View>
        )}
      </Announced>
      <VDLButton
        variant="primary"
        text="Confirm"
        active={!problem}
        onInactivePress={() => problem && announce(problem.value)}
        loading={isWaiting || fundingInProgress || movementId !== undefined}
        onPress={confirm}
      />
      <Spacer.V spacing={3} />
      <Terms />
      <VerifyEmailDrawer show={asked === 'email'} onDismiss={close} />
      <WithdrawaHoldWarningDrawer
        show={asked === 'hold'}
        hold={hold}
        sourceLabel={sourceLabel}
        onConfirm={submitDespiteHold}
        onDismiss={close}
      />
      <ReplaceRecurringInvestmentDrawer
        show={asked === 'replace'}
        onDismiss={close}
        onConfirm={replaceSchedule}
        requestInFlight={fundingInProgress}
      />
    </TemplateElements.Footer>
  );
};

const styles = StyleSheet.create({ problem: { paddingBottom: 12 } });
