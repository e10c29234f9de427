import { newYorkDay } from '../../../core/format/newYorkDay';

/** Money can count for last year until 18 April. */
export const canContributeToLastYear = () => {
  const today = newYorkDay(new Date());
  return today <= new Date(today.getFullYear(), 3, 18);
};
