/** Shown below all answers of the investment team. */
export const ASK_VELOR_DISCLOSURES = [
  'Some answers look ahead. They are forward-looking statements in the sense of the Private Securities Litigation Reform Act of 1995.',
  'They can be about the economy, markets, single companies, interest rates, taxes, new products, or what we plan to do with the strategies that we manage.',
  'Words such as "expect", "believe", "plan", "intend", "may", "could", "should", "will", "likely" and "over time" often mark them, but a statement can look ahead without any of these.',
  'They rest on what the person who answered knew and assumed on the day of the answer. Much of that lies outside our control, and what happens can differ from it widely.',
  'No answer is a promise or a guarantee of a result, and past results say nothing certain about future ones. Do not rely on an answer alone when you decide about your money.',
  'We do not update answers when facts, our view or our holdings change, even where we know of the change.',
  'Answers are given to everybody alike and for information only. They do not take into account your goals, your means or your tolerance for risk. They are no advice on investments, taxes, law or accounting, and no offer or request to buy or sell a security.',
  'Every investment can lose value, up to all of it. Please speak with an adviser of your own before you act on what you have read here.',
].join(' ');
