// Pages may read the clipboard only after asking, and nothing here is worth the question.
export const hasClipboardText = async () => false;

export const getClipboardText = async () => '';
