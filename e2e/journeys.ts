import { demo } from '../service/world/investors.ts';

/** Actions of a test user, in a browser as on a phone. Each waits until it is possible. */
export interface UserActions {
  press: (name: string | RegExp) => Promise<unknown>;
  type: (field: string, text: string) => Promise<unknown>;
  /** Opens a link of the app's own scheme. */
  follow: (path: string) => Promise<unknown>;
}

type Act = (user: UserActions) => Promise<unknown>;

const link =
  (path: string): Act =>
  (user) =>
    user.follow(path);

const press =
  (...names: (string | RegExp)[]): Act =>
  async (user) => {
    for (const name of names) await user.press(name);
  };

const type =
  (texts: Record<string, string>): Act =>
  async (user) => {
    for (const [field, text] of Object.entries(texts)) await user.type(field, text);
  };

/** Text that a page shows, with the actions that lead there from the previous page. */
type Step = [text: string, ...acts: Act[]];

type Journey = [name: string, investor: string | undefined, ...steps: Step[]];

const amount = press('5', '0', '0');
const ssn = { 'Social Security Number': '987654321', Birthday: '09231981' };

export const journeys: Journey[] = [
  [
    'a forgotten password',
    undefined,
    ['Your Private Wealth Experience'],
    ['Log in to your Velor account.', press('Log In')],
    // The previous page has a link with the same name as the page.
    ['send a code to reset your password', press('Forgot Password?')],
    ['We emailed a reset code', type({ Email: 'ada@example.com' }), press('Continue')],
  ],
  [
    'a second factor',
    undefined,
    [
      'Verify your identity',
      press('Log In'),
      type({ Email: 'ada+sms@example.com', Password: demo.password }),
      press('Continue'),
    ],
    ['That code is wrong.', type({ 'Verification code': '1' }), press('Continue')],
  ],
  [
    'signing up',
    undefined,
    ['We’re glad you’re here.', press('Join Us')],
    ['first and last name?', type({ Email: 'mary@example.com', Password: 'long enough' }), press('Continue')],
    ['We’ll text you', type({ 'Legal First Name': 'Mary', 'Legal Last Name': 'Evans' }), press('Continue')],
    ['A code was sent to', type({ 'Phone Number': '5551234567' }), press('Continue')],
    ['you may have an existing account', type({ 'Verification Code': demo.codes.Sms }), press('Continue')],
    ['We’ll text you', press('Close', 'Back')],
    [
      "When's your birthday?",
      type({ 'Phone Number': '5550001111' }),
      press('Continue'),
      type({ 'Verification Code': demo.codes.Sms }),
      press('Continue'),
    ],
  ],
  [
    'the first questions',
    'nia@example.com',
    ['Explore by asset class'],
    ['Stay Informed', press('Open your account')],
    ['What brings you here?', press('Maybe later')],
    ['Skip For Now', press(/^Choose investments/, 'Continue')],
    ['1 of 6', press('Start')],
    ['2 of 6', press('5-10 years')],
  ],
  [
    'answers and the support chat above the questions on the home page',
    'nia@example.com',
    ['Is my money protected?', press('View FAQ')],
    ['Your investments are held in your name', press('Is my money protected?')],
    ['Support chat', press('Close', /^Chat with/)],
  ],
  [
    'the home page, an account and the tour',
    'ada@example.com',
    ['Explore'],
    ['Set Time Frame', press('Performance settings')],
    ['Annual Contribution Tracker', press('Close', /^Roth IRA/)],
    ['1 / 4', link('/onboard/magic-moment')],
  ],
  [
    'a strategy',
    'ben@example.com',
    ['Top holdings', link('/strategy/corestone')],
    ['Your returns', press('Performance')],
    ['Weight', press('Holdings')],
    ['View All', press('Activity')],
    ['Who picks the stocks?', press('Questions')],
    ['This strategy may not suit', link('/strategy/coinvault')],
  ],
  [
    'the wealth projection',
    'ben@example.com',
    ['Three ways to get there', press(/^See your future/)],
    ['Small amounts add up', press(/^Invest every week/)],
  ],
  [
    'a deposit',
    'ben@example.com',
    ['Move funds into Strategies', press('Transfer')],
    ['Deposit minimum of', press(/^Deposit/)],
    ['Please read and confirm your deposit.', amount, press('Continue')],
    ['Support chat', press('View FAQ', 'Chat with support')],
    ['Up next', press('Close', 'Close', 'Confirm')],
    ['Support chat', press('Need Help?')],
    ['Support chat', press('Close'), link('/announcement/pricing'), press('Need Help?', 'Chat with Support')],
  ],
  [
    'the activity and its filter',
    'ada+history@example.com',
    ['moving from Steadyline', link('/activity-center')],
    ['All Types', press('Filter', /^Type/)],
    ['Strategy', press('Back')],
  ],
  [
    'news about cash',
    'ada@example.com',
    ['on your cash.', link('/announcement/cash')],
    ['How Velor Cash Works', press('Continue')],
    ['Velor Cash Enabled!', press('Enable Velor Cash')],
  ],
  [
    'cash and the opt-in to Yieldbox',
    'ada@example.com',
    ['Why keep cash here?', link('/strategy/cash')],
    ['It works by itself', press(/^Try Yieldbox/)],
    ['An estimate from the income that you told us.', press('How It Works')],
    ['Tell us what affects your taxes', press('Close', 'Get Started')],
    ['Do you still live here?', press('Continue')],
  ],
  [
    'Yieldbox',
    'ada+yieldbox@example.com',
    ['There is nothing you need to do, and you lost no interest.'],
    ['Where your cash goes', press('See Your Yieldbox')],
    // Only one of two accounts is shown, and an IRA has a different label.
    ['What a fully taxed fund would have to pay', press(/(Taxable Equivalent|Current Yield)$/)],
  ],
  [
    'a self-chosen investment',
    'ben@example.com',
    ['Choose my own investments', link('/invest')],
    ['Select investment source', press(/^Choose my own/)],
    ['Your Investment', press(/^Main Street/)],
    ['Deposit minimum of', press(/^Corestone/)],
    ['Please read and confirm your investment.', amount, press('Save', /^Continue/)],
  ],
  [
    'a recommended investment',
    'ben@example.com',
    ['Why diversification matters', link('/diversify/info')],
    ['Deposit Allocation', link('/invest'), press(/^Get a recommended/), amount, press('Continue')],
    // The answer is still selected.
    ['Deposit Allocation', press('Back', 'Continue')],
    ['choose your own investments.', press('Edit Allocation')],
    ['Some money will take longer', press('Cancel', 'Continue')],
    ['Before you invest', press('Acknowledge & Continue')],
    ['Please read and confirm your investment.', press('I agree')],
    ['Allocation Breakdown', press(/View$/)],
  ],
  [
    'a switch between two ways to invest',
    'ben@example.com',
    ['Your Investment', link('/invest'), press(/^Choose my own/, /^Main Street/)],
    ['Choose Investment Frequency', link('/strategy/coinvault'), press('Add a little every week')],
    ['Key facts', press('Back')],
    ['See your future', press('Back')],
  ],
  [
    'a withdrawal',
    'ada@example.com',
    ['Tell us the reason', link('/strategy/corestone'), press('Withdraw')],
    ['Where would you like', press(/^I need the money/, '2', '5', '0', 'Continue')],
    ['Confirm Withdrawal', press(/^Everyday/)],
    ['Resend code', press('Confirm')],
  ],
  [
    'a rollover',
    'ivy@example.com',
    ['Which type of account', link('/rollover/initiate')],
    ['Find Your Provider', press('Traditional IRA', 'Continue')],
    ['Your account at Copperline', press('Find Your Provider', /^Copperline/)],
    ['That is no account number.', type({ 'Account number': 'AB12', 'Name on the account': 'Ivy Marsh' })],
  ],
  [
    'asset classes and holdings',
    'ada@example.com',
    ['Explore Our Strategies', press(/^Stocks/)],
    ['Got It', press('How do I add money?')],
    ['Recent research', press('Got It'), link('/strategy/corestone'), press(/^Northwell Systems NWL/)],
  ],
  [
    'transfers and banks',
    'ben@example.com',
    ['Linked Banks', link('/transfers')],
    ['Unlink', press(/^Main Street/)],
    ['Add Recurring Deposit', press('Back', 'Recurring Investments')],
    ['Choose Investment Frequency', press('Add Recurring Deposit')],
    ['Choose a level', link('/transfers'), press('Levelfills')],
    ['What should stay in your bank?', press('Next', 'Get Started')],
    ['How often should we look?', press('9', '0', '0', '0', 'Continue')],
    ['Review your Levelfill', press('Continue')],
  ],
  ['a first bank', 'ben+nobank@example.com', ['Link Bank Account', link('/transfers'), press('Add Bank')]],
  [
    'the settings',
    'ben@example.com',
    ['Log Out', press('Account')],
    ['Two-Step Verification', press(/^Security/)],
    ['Create Pin', press(/^PIN/)],
    ['New Password', press('Back', /^Password/)],
    ['Help', press('Back', 'Back', /^Support/)],
  ],
  [
    'fees, the profile and documents',
    'faye@example.com',
    ['Your Strategies', press('Account', /^Fee Summary/)],
    ['What does it include?', press('Questions')],
    ['Preferred Name', press('Back', 'Close', /^Profile/, /^Personal/)],
    ['Investing Horizon', press('Back', /^Financial/)],
    ['Close which account?', press('Back', 'Close Account')],
    ['Legal Documents', press('Back', 'Back', /^Documents/)],
  ],
  [
    'rewards',
    'gwen@example.com',
    ['How it Works', press('Rewards')],
    ['1 in 20', press('View likelihood.')],
    ['Pending (2)', press('Got it', 'View History')],
    ['Choose a strategy', press(/^Pending Rewards/)],
    ['Add Missing Referral', press('Close', 'What if I’m missing a referral?')],
    ['Enter Promo Code', link('/promocode/SPRING50')],
    ['Promo Applied', press('Apply', /^Status/)],
  ],
  [
    'articles',
    'ada@example.com',
    ['Portfolio Updates', press('Inbox')],
    ['Invest together', link('/content/why-fewer')],
    ['Read Full Article', link('/content/market-week-11')],
    ['Thursday and Friday', press('Read Full Article')],
    ['How a trade works', link('/content/how-a-trade-works')],
    ['Worth a minute', link('/content/recap-2026-03')],
    ['My Questions', link('/ask-velor')],
    ['June Alvarez', link('/ask-velor/corestone:8')],
  ],
  [
    'a gift card',
    'gwen@example.com',
    ['Received gift cards', press('Account', /^Rewards.*Refer/, 'Gift Card Dashboard')],
    ['characters left', press('Send gift of $100', 'Choose an emoji')],
    [
      'Confirm Gift Card',
      press('Rocket', 'Green'),
      type({ 'Recipient first name': 'Tom', 'Recipient email': 'tom@example.com', 'Your name': 'Gwen' }),
      press('Next'),
    ],
    ['Mar 13, 2026', press('Send')],
  ],
  [
    'the lock, and an account without earlier answers',
    'cleo+blank@example.com',
    ['Enter PIN'],
    ['Deduct contributions from', type({ PIN: '7410' }), link('/create-account/ira')],
    ['Legal Agreements', press(/^Roth IRA/)],
    ['Citizenship Status', press('I agree')],
    ['Employer Name', press('Next')],
    ['Your residential address', type({ 'Employer Name': 'Mills', 'Job Title': 'Miller' }), press('Next')],
  ],
  [
    'an account with earlier answers',
    'cleo@example.com',
    ['gather some details', link('/create-account/ira'), press(/^Roth IRA/, 'I agree')],
    ['Verify your identity', press('Continue')],
    ['Goal Retirement Age', type(ssn), press('Next')],
  ],
  [
    'documents',
    'omar@example.com',
    ['you need to upload documents'],
    ['Photo ID and Selfie', press('Verify Account')],
    ['A Note On Security', press(/^Proof of address/)],
    ['Choose a File', press('Upload')],
    ['Confirming that the money is your own', link('/documents'), press(/^Source of funds/)],
  ],
  [
    'corrections',
    'hugo@example.com',
    ['There are 3 things', press(/^Your application/)],
    ['They did not match official records.', press('Next')],
    [
      'We could not confirm where you live.',
      type({ 'Date of birth': '04121988', 'Social Security Number': '123454322' }),
      press('Next'),
    ],
  ],
  ['a review of the account', 'rhea@example.com', ['we need some additional information']],
];
