import { useForceGoHome, useGoBack } from '../../../navigation/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { TransferSummary } from '../shared/receipt/TransferSummary';

export const TransferHistory = ({ navigation }: ScreenProps<'Transaction/DetailV2'>) => {
  const goHome = useForceGoHome();
  const goBack = useGoBack();
  return (
    <TransferSummary
      accountId={navigation.getParam('accountId') ?? ''}
      movementId={navigation.getParam('movementId') ?? ''}
      systemIntentId={navigation.getParam('systemIntentId')}
      showBackButton={navigation.getParam('showBackButton')}
      showFooter={navigation.getParam('showFooter')}
      isJustAccepted={false}
      onExit={navigation.getParam('exitVariant') === 'home' ? goHome : goBack}
    />
  );
};
