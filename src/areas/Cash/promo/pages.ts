import { YieldboxPromo } from './YieldboxPromo';

export const pages = { YieldboxPromo };
