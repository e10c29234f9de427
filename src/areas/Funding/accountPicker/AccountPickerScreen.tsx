import { admin } from '../../../core/accounts/admin';
import { ifDepositPermitted } from '../../../core/accounts/permittedStarts';
import type { AccountOption } from '../../../core/accounts/records';
import { trackEvent } from '../../../core/analytics/facade';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AccountList } from '../../../design/widgets/account-selector/AccountSelector';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useCashStrategyName } from '../../Strategy/shared/cashName';
import { InvestmentExperience } from '../engine/experience';
import { getIndividualFundingStrategyKey } from '../shared/readState';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { blockCryptoInIra } from './cryptoInIras';
import { useGetAccountForFunding } from './useGetAccountForFunding';

/** True for an IRA, and for an offer to open an IRA of a certain type. */
const isIra = ({ accountId, accountType }: AccountOption) =>
  (accountType ?? accountId).includes('ira') && accountId !== 'new_ira';

export const AccountPickerScreen = () => {
  const dispatch = useDispatch();
  const { state, setState, openNextScreen } = useFundingFlowContext();
  const getAccountForFunding = useGetAccountForFunding();
  const options = useSelector(admin.selectOpenAccountOptions);
  const isCash = getIndividualFundingStrategyKey(state) === 'cash';
  const first = options[0];
  const cashName = useCashStrategyName({ accountId: first?.accountNotOpened ? undefined : first?.accountId });

  const choose = async ({ accountId }: AccountOption) => {
    void dispatch(
      trackEvent('tapped-account-selection-for-deposit', { Current_screen: 'deposit/account', Account_id: accountId }),
    );
    const { redirectToAccountCreation, nextState } = await getAccountForFunding(accountId);
    if (redirectToAccountCreation) redirectToAccountCreation();
    else if (nextState) {
      const isOther = accountId !== state.accountId;
      if (isOther) InvestmentExperience.reset();
      setState({ ...(isOther && state.initialInvestment), ...nextState });
      await openNextScreen();
    }
  };

  const press = (option: AccountOption) =>
    blockCryptoInIra(
      option.accountId === state.accountId ? state : (state.initialInvestment ?? {}),
      { isIra: isIra(option), isOffer: option.accountNotOpened },
      () => {
        const start = ifDepositPermitted(() => choose(option), option.accountId);
        return logFailure(dispatch(start), 'The account could not be chosen');
      },
    );

  return (
    <FullStoryView name="FundingV3/AccountTab" trackRendered fillParent>
      <SimplePage
        title={`${isCash ? 'Deposit' : 'Invest'} in which account?`}
        Body={
          <>
            <VelorText.BodyOne color="text.secondary">
              {`To invest in Velor ${isCash ? cashName : 'Strategies'}, first pick the account, then the amount.`}
            </VelorText.BodyOne>
            <Spacer.V spacing={4} />
            <AccountList options={options.map((option) => ({ ...option, onPress: () => press(option) }))} />
          </>
        }
      />
    </FullStoryView>
  );
};
