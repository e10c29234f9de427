import { View } from 'react-native';

import { useDispatch } from '../../../../core/store/hooks';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { openFundingFlow } from '../../../Funding/shared/startFundingFlow';
import { gotoStrategy } from '../../../Strategy/shared/gotoStrategy';

const STRATEGY = 'velor-treasury';

/** Closes the announcement first, so that it doesn't cover the next page. */
export const Footer = ({ onDismiss }: { onDismiss: () => void }) => {
  const dispatch = useDispatch();
  const deposit = () => {
    onDismiss();
    void dispatch(
      openFundingFlow('single-strategy-flow', { destinations: [{ amount: 0, destination: STRATEGY, percent: 1 }] }),
    );
  };
  const learnMore = () => {
    onDismiss();
    void dispatch(gotoStrategy(STRATEGY));
  };
  return (
    <View style={{ gap: 12 }}>
      <Buttons.Primary active text="Deposit Funds" onPress={deposit} />
      <Buttons.Alternate text="Learn More" onPress={learnMore} />
    </View>
  );
};
