import { MAIL_TO_ROLLOVER_EMAIL, ROLLOVER_EMAIL } from '../../../core/links';
import { useDispatch } from '../../../core/store/hooks';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useForceGoHome } from '../../../navigation/hooks';
import { openLink } from '../../../navigation/openLink';
import { Markdown } from '../../../sdui/markdown/Markdown';

const text = `Our automated system only supports full transfers at the moment, but our Investor Relations team is ready to help you with your partial transfer.

To initiate a partial transfer, send us an email at [${ROLLOVER_EMAIL}](${MAIL_TO_ROLLOVER_EMAIL}) that includes:

- A PDF of your most recent IRA account statement
- A list of holdings from your IRA that you would like to liquidate as part of your transfer

We'll take care of the rest and keep you updated every step of the way.`;

export const RolloverDirectIRA = () => {
  const dispatch = useDispatch();
  const goHome = useForceGoHome();
  const writeEmail = () => {
    void dispatch(openLink(MAIL_TO_ROLLOVER_EMAIL));
    goHome();
  };
  return (
    <SimplePage
      title="Partial transfers still require a personal touch."
      Body={<Markdown>{text}</Markdown>}
      button={{ type: 'Primary', active: true, text: 'Email Us', onPress: writeEmail }}
    />
  );
};
