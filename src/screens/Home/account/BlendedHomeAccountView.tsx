import type { FunctionComponent } from 'react';

import { VelorText } from '../../../design/foundations/text/Text';

/** The overview of one account. Not drawn yet. */
export const BlendedHomeAccountView: FunctionComponent<{ accountId: string }> = () => (
  <VelorText.BodyOne color="text.secondary">The account’s page is not built yet.</VelorText.BodyOne>
);
