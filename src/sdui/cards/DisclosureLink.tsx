/*
 * Draws a link only if both its text and its url are present and not empty, otherwise nothing.
 */
import { VelorLink } from '../../design/widgets/basics/VelorLink';

export interface Disclosure {
  text?: string | null;
  url?: string | null;
}

/** For use inside a text. */
export const DisclosureLink = ({ disclosures }: { disclosures?: Disclosure | null }) =>
  disclosures?.text && disclosures.url ? <VelorLink title={disclosures.text} href={disclosures.url} /> : null;
