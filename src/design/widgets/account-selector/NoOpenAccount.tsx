import { VelorText } from '../../foundations/text/Text';

/** Shown instead of an account selector when all accounts are closed. */
export const NoOpenAccount = () => (
  <VelorText.BodyOne color="text.secondary">You have no open account.</VelorText.BodyOne>
);
