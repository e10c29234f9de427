import { likeness } from '../world/demoInvestor.ts';
import { investor as otis } from './otis.ts';

export const investor = likeness(otis, 'back', {
  purpose: 'has left: the server-driven home with an announcement at its top',
  link: undefined,
  person: { state: 'churned' },
  accounts: [],
  banks: [],
  deposits: [],
  rolledOver: [],
  begin: undefined,
});
