import type { ScreenProps } from '../../../navigation/router/navigator';
import { useFundingAccount } from '../../Funding/shared/useFundingAccount';
import { IRARolloverBase } from './IRARolloverBase';

export const IRARolloverNavigateToScreen = ({ navigation }: ScreenProps<'IRARolloverNavigateToScreen'>) => {
  const { account } = useFundingAccount();
  const params = navigation.getParam('params');
  const retirementType = navigation.getParam('retirementType');
  const accountId = navigation.getParam('accountId') ?? account?.accountId;
  return (
    <IRARolloverBase
      key={JSON.stringify([retirementType, accountId, params])}
      retirementType={retirementType}
      params={params}
      accountId={accountId}
      startsTransfer={navigation.getParam('startsTransfer')}
    />
  );
};
