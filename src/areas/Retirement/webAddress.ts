import { settings } from '../../core/config/settings';

/** Address at which people continue on a computer, without "https://". */
export const webAddress = new URL(settings.services.webClient).host;
