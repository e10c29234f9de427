import { byDesign } from '../../../design/foundations/byDesign';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor, useLightOrDark } from '../../../design/foundations/theme/colors';
import { Button } from '../../../design/widgets/buttons/Button';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';

type WelcomeButtonsProps = { onSignUp: () => void; onLogin: () => void };

const SIGN_UP = 'Get Started';
const LOG_IN = 'Log In';

const LegacyStyledButtons = ({ onSignUp, onLogin }: WelcomeButtonsProps) => {
  const white = useColor('text.onMedia');
  const black = useColor('text.primary', undefined, 'light');
  return (
    <>
      <VDLButton
        variant="primary"
        text={SIGN_UP}
        textColor={black}
        style={{ backgroundColor: white, borderColor: white }}
        onPress={onSignUp}
      />
      <Spacer.V spacing={3} />
      <VDLButton variant="secondary" text={LOG_IN} textColor={white} style={{ borderColor: white }} onPress={onLogin} />
    </>
  );
};

const FendoButtons = ({ onSignUp, onLogin }: WelcomeButtonsProps) => {
  const white = useColor('text.onMedia');
  const label = useLightOrDark('text.primary' as const, 'text.onPrimary' as const);
  return (
    <>
      <Button variant="primary" onPress={onSignUp} style={{ backgroundColor: white, borderColor: white }}>
        <VelorText.Button color={label}>{SIGN_UP}</VelorText.Button>
      </Button>
      <Spacer.V spacing={3} />
      <Button variant="secondary" onPress={onLogin} style={{ borderColor: white }}>
        <VelorText.Button color="text.onMedia">{LOG_IN}</VelorText.Button>
      </Button>
    </>
  );
};

/** White in every design and color mode, because they are on a photo. */
export const WelcomeButtons = byDesign(LegacyStyledButtons, FendoButtons);
