import { View } from 'react-native';

import { login } from '../../../core/signIn/login';
import { useSelector } from '../../../core/store/hooks';
import { Icon } from '../../../design/foundations/icons/Icon';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { PrimaryBanner } from './PrimaryBanner';

/** Explains the reward for accepting a friend's invitation. */
export const WelcomeDrawer = ({ onDismiss }: { onDismiss: () => void }) => {
  const welcome = useSelector((state) => login.getReferralWelcome(state));
  if (!welcome) return null;
  return (
    <Drawer show onDismiss={onDismiss} label={welcome.title}>
      <VelorText.Heading3>{welcome.title}</VelorText.Heading3>
      <Spacer.V spacing={2.5} />
      <VelorText.BodyTwo color="text.secondary">{welcome.text}</VelorText.BodyTwo>
      <Spacer.V spacing={8} />
      <Buttons.Border active text="Sounds Good!" onPress={onDismiss} />
    </Drawer>
  );
};

export const ReferralDelightBanner = () => {
  const hasCredit = useSelector((state) => login.hasReferralCredit(state));
  const { isOpen, toggle } = Drawer.useToggle();
  if (!hasCredit) return null;
  return (
    <View>
      <PrimaryBanner
        icon={<Icon.Gift width={24} color="white" />}
        title="Your referral credit has been applied."
        onPress={toggle}
      />
      {isOpen && <WelcomeDrawer onDismiss={toggle} />}
    </View>
  );
};
