import { SUPPORT_URL } from '../../../core/links';
import { openLink } from '../../../navigation/openLink';

/** Opens the articles of the support team. */
export const openHelpCenter = () => openLink(SUPPORT_URL);
