import { showAlert } from './alert';
import type { ShareAnswer, ShareContent } from './share.types';

const copy = async ({ message, url }: ShareContent) => {
  const text = [message, url].filter(Boolean).join(' ');
  try {
    await navigator.clipboard.writeText(text);
    showAlert('Copied', 'Paste it wherever you want to share it.');
  } catch {
    // If the clipboard isn't allowed either, show the text for copying by hand.
    showAlert('Share this', text);
  }
};

/** Opens the browser's share sheet with the same results as on phones. Copies the text if there is no sheet. */
export const openShareSheet = async (content: ShareContent): Promise<ShareAnswer> => {
  const { message: text, url, title } = content;
  try {
    // Missing in older browsers, although the types say otherwise.
    if ('share' in navigator) await navigator.share({ text, url, title });
    else await copy(content);
    return { action: 'sharedAction' };
  } catch (error) {
    if ((error as Error).name === 'AbortError') return { action: 'dismissedAction' };
    throw error;
  }
};
