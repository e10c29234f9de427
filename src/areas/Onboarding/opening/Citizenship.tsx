import { TaxNote } from '../shared/notes';
import { openAccount } from './openAccount';
import { citizenshipStatuses, labelOf } from './options';
import { singleQuestion } from './singleQuestion';

export const getAnswer = (status: unknown) => labelOf(citizenshipStatuses, status);

export const Citizenship = singleQuestion({
  title: 'I live in the US as:',
  options: citizenshipStatuses,
  answer: (status) => openAccount.setCitizenship(status),
  notes: <TaxNote />,
});
