import { useDispatch, useSelector } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { callToAction } from './callToAction';

const missing = {
  title: 'Sorry there was an error',
  body: 'It looks like there was an issue loading this page. Please go back and try again or contact support',
  buttonText: '',
};

/** Explains the suggested next step and starts it. */
export const CTALanding = () => {
  const dispatch = useDispatch();
  const { title, body, buttonText } = useSelector((state) => callToAction.getDetails(state)) ?? missing;
  const hasAction = useSelector((state) => callToAction.hasAction(state));
  const engage = () => dispatch(callToAction.engage());
  return (
    <SimplePage
      title={title}
      Body={<VelorText.BodyOne color="text.secondary">{body}</VelorText.BodyOne>}
      button={hasAction && buttonText ? { text: buttonText, status: 'active', onPress: engage } : undefined}
    />
  );
};
