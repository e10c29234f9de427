import { PRIVACY_URL, SOLICITATION_AGREEMENT_URL, SUPPORT_URL } from '../../../core/links';
import { useDispatch } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';
import { openHelpCenter } from '../../Support/shared/helpCenter';

/** Terms that apply to a phone number once it is submitted. */
export const PhoneDisclaimer = () => {
  const dispatch = useDispatch();
  const color = useColor('button.accent');
  return (
    <VelorText.Caption>
      Your number will be used during login as well as for optional SMS support; message frequency varies.{'\n\n'}
      Please reference the <VelorLink
        title="Terms and Conditions"
        href={SOLICITATION_AGREEMENT_URL}
        color={color}
      />{' '}
      and <VelorLink title="Privacy Policy" href={PRIVACY_URL} color={color} /> for more details.{'\n\n'}
      We have your permission to contact you in regards to any Velor account. For help, please visit{' '}
      <VelorLink title={new URL(SUPPORT_URL).host} onPress={() => dispatch(openHelpCenter())} color={color} />. Text
      STOP to cancel.
    </VelorText.Caption>
  );
};
