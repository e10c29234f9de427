import { getOptimizedImageURI } from '../../shared/optimizedImage';
import type { Notification } from './types';

/** As wide as a card, whatever phone it is. */
const WIDTH = 125;

export const backgroundOf = ({ cardBackgroundImage }: Notification) =>
  getOptimizedImageURI({ uri: cardBackgroundImage ?? '', width: WIDTH, fit: 'fill', quality: 90 });
