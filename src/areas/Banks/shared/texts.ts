import { SUPPORT_EMAIL } from '../../../core/links';

export const VERIFYING_FAILED = `Sorry, there was an error verifying your bank account, please try again later or contact ${SUPPORT_EMAIL}`;
