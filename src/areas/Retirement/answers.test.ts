import type { FundingIraState } from '../Funding/shared/fundingState';
import { getValidAnswers } from './answers';
import { getNeededType } from './questions/mismatch';

test.each<[string, FundingIraState, FundingIraState]>([
  [
    'an indirect rollover that became a direct one',
    { retirementType: 'ira', rolloverType: 'ira_roth', executionType: 'direct', indirectMethod: 'wire' },
    { retirementType: 'ira', rolloverType: 'ira_roth', executionType: 'direct' },
  ],
  [
    'a 401(k) that became an IRA',
    {
      retirementType: 'ira',
      rolloverType: 'ira_roth',
      employed: false,
      executionType: 'indirect',
      indirectMethod: 'ach',
    },
    { retirementType: 'ira', rolloverType: 'ira_roth', executionType: 'indirect', indirectMethod: 'ach' },
  ],
  [
    'money of one kind that turned out to be mixed',
    {
      contributionYear: 2026,
      retirementType: '401k',
      rolloverType: 'mixed',
      employed: false,
      executionType: 'indirect',
      indirectMethod: 'wire',
    },
    { contributionYear: 2026, retirementType: '401k', rolloverType: 'mixed', employed: false },
  ],
])('outdated answers are neither sent nor shown: %s', (_, answers, valid) =>
  expect(getValidAnswers(answers)).toEqual(valid),
);

test.each([
  ['ira_traditional', 'sep_ira', ['sep_ira'], 'ira_traditional'],
  ['ira_roth', 'ira_traditional', ['ira_traditional'], 'ira_roth'],
  ['mixed', 'sep_ira', ['sep_ira', 'ira_roth'], 'ira_traditional'],
  ['mixed', 'sep_ira', ['sep_ira'], 'ira_roth'],
  ['mixed', 'ira_roth', ['ira_roth'], 'ira_traditional'],
] as const)('%s money for a %s, with %j open, needs a %s', (rolloverType, accountType, openTypes, needed) =>
  expect(getNeededType({ rolloverType, accountType, openTypes })).toBe(needed),
);
