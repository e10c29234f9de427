import {
  allowedDistributionCodes,
  beneficiaryDistributionCode as inherited,
  clientsOver59AndAHalfDistributionCode as over,
  clientsUnder59AndAHalfDistributionCode as under,
  distributionCodes as all,
} from './taxReasons';

test.each<[string, string | null, readonly string[]]>([
  ['ira_traditional', '09/14/1966', under],
  ['ira_traditional', '09/13/1966', over],
  ['ira_roth', '1966-09-14', under],
  ['ira_roth', '1966-09-13', over],
  ['sep_ira', '01/31/1990', under],
  ['beneficiary_ira', '01/31/1990', inherited],
  ['beneficiary_ira', null, inherited],
  ['ira_traditional', null, all],
  ['ira_traditional', 'yesterday', all],
  ['ira_traditional', '02/30/1960', all],
  ['ira_traditional', '01/31/2026', all],
])('on 13 March 2026 the owner of a %s born on %s can choose the codes %j', (accountType, birthday, codes) => {
  expect(allowedDistributionCodes(accountType, birthday, new Date(2026, 2, 13))).toEqual(codes);
});
