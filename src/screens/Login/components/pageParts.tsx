/*
 * Offers a bar button that dispatches a move to the SignupEmailV2 route, and a heading that brings
 * its own gaps: 2 units between title and text, 11 below, so a page needs none before its first
 * field.
 */
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';

/** The way from signing in to signing up. */
export const SignUpLink = () => {
  const dispatch = useDispatch();
  return <AppBar.CTA text="Sign Up" onPress={() => dispatch(goto('SignupEmailV2'))} />;
};

export const Heading = ({ title, text }: { title: string; text: string }) => (
  <>
    <VelorText.Heading2>{title}</VelorText.Heading2>
    <Spacer.V spacing={2} />
    <VelorText.BodyOne>{text}</VelorText.BodyOne>
    <Spacer.V spacing={11} />
  </>
);
