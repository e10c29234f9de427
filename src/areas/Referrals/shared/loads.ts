import { notBuiltLoad } from '../../notBuilt';

export const fetchReferrals = notBuiltLoad;
export const loadGifts = notBuiltLoad;
