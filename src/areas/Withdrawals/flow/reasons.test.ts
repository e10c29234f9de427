import { getWithdrawalReasons } from './reasons';

const year = (remainingContribution: number) => ({ maximumAnnually: 7000, remainingContribution });
const contributed = { ira: { thisYear: year(7000), lastYear: year(1000) } };
const untouched = { ira: { thisYear: year(7000), lastYear: year(7000) } };

test.each([
  ['ira_roth', contributed, '01/31/1990', 'premature excess cash'],
  ['ira_roth', untouched, '01/31/1990', 'premature cash'],
  ['ira_roth', null, '01/31/1960', 'normal'],
  ['sep_ira', contributed, '1960-01-31', 'normal excess'],
  ['beneficiary_ira', contributed, '01/31/1990', 'excess death'],
  ['beneficiary_ira', untouched, null, 'death'],
  ['ira_traditional', contributed, null, 'normal premature excess death cash'],
  ['joint', null, null, 'expenses invest performance consolidation other'],
  ['pension', null, null, undefined],
])('the owner of a %s with limits %j, born %s, can choose the reasons %s', (accountType, limits, birthday, ids) => {
  const account = { accountType, limits } as Parameters<typeof getWithdrawalReasons>[0];
  const reasons = getWithdrawalReasons(account, birthday, new Date(2026, 2, 13));
  expect(reasons?.list.map(({ id }) => id).join(' ')).toBe(ids);
});
