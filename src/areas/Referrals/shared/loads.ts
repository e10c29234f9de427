import { notBuiltLoad } from '../../notBuilt';

export const loadGifts = notBuiltLoad;
