import { showAlert } from './alert';
import type { ShareAnswer, ShareContent } from './share.types';

const copy = async ({ message, url }: ShareContent) => {
  const text = [message, url].filter(Boolean).join(' ');
  try {
    await navigator.clipboard.writeText(text);
    showAlert('Copied', 'Paste it wherever you want to share it.');
  } catch {
    // Where the browser may not write there either, people can still read it.
    showAlert('Share this', text);
  }
};

/** The browser's own sheet with the phones' answers. Where there is none, the text is copied. */
export const openShareSheet = async (content: ShareContent): Promise<ShareAnswer> => {
  const { message: text, url, title } = content;
  try {
    // Older browsers have no sheet, whatever the types say.
    if ('share' in navigator) await navigator.share({ text, url, title });
    else await copy(content);
    return { action: 'sharedAction' };
  } catch (error) {
    if ((error as Error).name === 'AbortError') return { action: 'dismissedAction' };
    throw error;
  }
};
