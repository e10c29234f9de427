import { VelorText } from '../../foundations/text/Text';

/** Stands where people choose an account for something, after they have closed their last one. */
export const NoOpenAccount = () => (
  <VelorText.BodyOne color="text.secondary">You have no open account.</VelorText.BodyOne>
);
