import type { Asked, Order } from './orderBook';

/** One of 1,000 dollars that was sent just now, unless it says otherwise. */
export const makeOrder = (fields: Partial<Order> & Pick<Asked, 'kind' | 'accountId'>): Order => ({
  id: 'earlier',
  amount: 1000,
  choices: '',
  knownRows: [],
  otherRows: [],
  sentAt: Date.now(),
  ...fields,
});
