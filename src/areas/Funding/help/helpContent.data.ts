/*
 * Holds the fixed texts of two sets of help questions, one about confirming a deposit and one
 * about the recommended mix. Both have the HelpContent shape, so either can be spread into
 * NeedHelpDrawer next to show and onDismiss. An answer is an array of typed blocks made by two
 * small helpers, and its order carries the structure: a header stands before the texts it
 * introduces.
 */
import type { HelpContent } from './NeedHelpDrawer';

/**
 * The const assertion keeps type as the literal 'header'. Without it the return type would widen
 * to string and no longer match a block type that is told apart by its literal. For example,
 * header('Settlement after a sale') gives type 'header' with that text.
 */
const header = (text: string) => ({ type: 'header', text }) as const;
/**
 * The parameter is called words so that it does not shadow the helper's own name; the block still
 * carries it under the key text.
 */
const text = (words: string) => ({ type: 'text', text: words }) as const;

/**
 * The withdrawal answer opens by promising three rules and then has three headers, so adding or
 * removing a section means changing that sentence too. The curly apostrophe in the cancellation
 * answer also matters: a straight one would end the single-quoted string.
 */
export const confirmInvestmentScreenHelpContent: HelpContent = {
  title: 'Confirmation FAQ',
  description: 'Here are some topics members typically ask us about before confirming a deposit',
  questionsAndAnswers: [
    {
      question: 'How long does it take until my deposit is invested?',
      answer: [
        text(
          'Every deposit is processed as an instant deposit: we invest it before the money has arrived from your bank.',
        ),
        text('While the market is open, your deposit is usually invested on the same trading day.'),
        text(
          'A deposit that you make after the market has closed, on a day without trading or shortly before the close is invested on the next trading day.',
        ),
        text('The times that we show are estimates. In rare cases it can take longer.'),
      ],
    },
    {
      question: 'Can I cancel a deposit after I have placed it?',
      answer: [
        text('Yes, as long as it is pending. Open the deposit in your account’s history and choose to cancel it.'),
        text(
          'If it completes before it can be cancelled, the money is invested. You can then withdraw it like any other investment.',
        ),
      ],
    },
    {
      question: 'Which restrictions apply to withdrawals?',
      answer: [
        text('You can ask for a withdrawal at any time. Three rules decide when the money is on its way to you.'),
        header('Holding period after a deposit'),
        text('Money from your bank can be returned by the bank for some days after a deposit.'),
        text('Until that time is over, the amount of that deposit can be invested, but not withdrawn.'),
        header('Settlement after a sale'),
        text('To pay out money that is invested, we first sell what you hold.'),
        text('A sale takes one or more business days to settle. After that we send the money to your bank.'),
        header('Protection against money laundering'),
        text('Money that came from a bank account has to go back to the same account for some time.'),
        text(
          'If you deposit from another bank while a withdrawal is on its way, we may have to hold that withdrawal for a few days.',
        ),
      ],
    },
  ],
};

/**
 * These answers use no headers, and even a single sentence is wrapped in an array, since an answer
 * is a list of blocks. One text names the “Customize” choice literally, so it has to follow if
 * that label changes.
 */
export const customMixScreenHelpContent: HelpContent = {
  title: 'Recommended Mix FAQ',
  description: 'Here are some topics members typically ask us about their recommended mix',
  questionsAndAnswers: [
    {
      question: 'How was my recommended mix created?',
      answer: [
        text(
          'Our analysts look for the mix of asset classes that promises the best return for the risk that you want to take.',
        ),
        text(
          'What suits you follows from the financial questions that you answered when you opened your account. You can update your answers in your profile at any time.',
        ),
      ],
    },
    {
      question: 'How can I customize my mix?',
      answer: [
        text('Choose “Customize” to change the amount of each strategy, to add strategies or to leave some out.'),
      ],
    },
    {
      question: 'What is an asset class?',
      answer: [
        text('A group of investments that behave alike, such as stocks, bonds, real estate or cryptocurrencies.'),
      ],
    },
    {
      question: 'Why are some asset classes not recommended to me?',
      answer: [
        text(
          'They may carry more risk than suits your answers, need a larger amount, or not be allowed in this kind of account.',
        ),
      ],
    },
  ],
};
