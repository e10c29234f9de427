import { PROMO_TERMS_URL } from '../../../core/links';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';

/** Inline link to the terms of the first-deposit promotion. */
export const ViewTermsLink = () => (
  <VelorLink href={PROMO_TERMS_URL} renderText>
    <VelorText.Button color="accent.core">View Terms</VelorText.Button>
  </VelorLink>
);
