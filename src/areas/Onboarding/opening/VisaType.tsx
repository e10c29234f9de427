import { openAccount } from './openAccount';
import { labelOf, visaTypes } from './options';
import { singleQuestion } from './singleQuestion';

export const question = 'Visa Type';

export const toText = (type: unknown) => labelOf(visaTypes, type) || 'UNKNOWN';

export const VisaType = singleQuestion({
  title: question,
  options: visaTypes,
  answer: (type) => openAccount.setVisaType(type),
});
