import { Share } from 'react-native';

import type { ShareAnswer, ShareContent } from './share.types';

/** Opens the system's share sheet. iOS shows the subject in e-mails, Android the dialog's title above the sheet. */
export const openShareSheet = (
  content: ShareContent,
  titles: { subject?: string; dialogTitle?: string } = {},
): Promise<ShareAnswer> => Share.share(content, titles);
