/** Descriptions of sectors. */
export const sectorTexts: Record<string, string> = {
  Technology: 'Software, chips and machines that other companies run on.',
  'Health care': 'Clinics, medicines and the tools that doctors use.',
  'Consumer goods': 'What people buy every week, in good years and in bad ones.',
  Industry: 'Companies that build, move and repair things.',
  Bonds: 'Loans to states, cities and large companies, paid back on fixed dates.',
  'Digital assets': 'Coins that are traded day and night. Expect strong swings.',
  'Private companies': 'Young companies that no exchange trades yet.',
  'Real estate': 'Homes and storage space that earn rent.',
  'Transportation, Logistics and Infrastructure':
    'Ships, trains, ports and roads, and the companies that plan how goods get from where they are made to where they are needed.',
  'Consumer Goods and Household Products': 'What people buy every week, in good years and in bad ones.',
  'Health Care Equipment and Services': 'Clinics, medicines and the tools that doctors use.',
};
