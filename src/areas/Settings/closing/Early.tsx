import { IRS_EARLY_WITHDRAWAL_URL } from '../../../core/links';
import { useDispatch } from '../../../core/store/hooks';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';
import { closeAccount } from './closeAccount';
import { TextPage } from './TextPage';
import { useStep } from './useStep';

export const CloseEarly = () => {
  useStep('close/early');
  const dispatch = useDispatch();
  return (
    <TextPage
      title="Early withdrawal penalties"
      button={{ text: 'Continue', onPress: () => dispatch(closeAccount.nextFrom('close/early')) }}
    >
      <>
        Generally, early withdrawals from an IRA prior to age 59 1/2 are subject to being included in gross income plus
        a 10% additional tax penalty.
      </>
      <>
        There are exceptions to the 10% penalty, such as using IRA funds to pay your medical insurance premium after a
        job loss.
      </>
      <>
        For full details, please see the <VelorLink title="IRS website" href={IRS_EARLY_WITHDRAWAL_URL} />.
      </>
    </TextPage>
  );
};
