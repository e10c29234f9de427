import { settings } from '../../core/config/settings';

/** Where people go on at their computer, without "https://". */
export const webAddress = new URL(settings.services.webClient).host;
