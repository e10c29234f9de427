// Browsers ask for permission to read the clipboard, which isn't worth it here.
export const hasClipboardText = async () => false;

export const getClipboardText = async () => '';
