import { getStringAsync, hasStringAsync } from 'expo-clipboard';

export const hasClipboardText = () => hasStringAsync();

export const getClipboardText = () => getStringAsync();
