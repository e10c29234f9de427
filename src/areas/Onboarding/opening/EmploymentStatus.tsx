import { Spacer } from '../../../design/foundations/layout/Spacer';
import { AccessNote, TaxNote } from '../shared/notes';
import { openAccount } from './openAccount';
import { employmentStatuses, labelOf } from './options';
import { singleQuestion } from './singleQuestion';

export const question = 'Employment Status';

export const toText = (status: unknown) => labelOf(employmentStatuses, status) || 'UNKNOWN';

export const EmploymentStatus = singleQuestion({
  title: question,
  options: employmentStatuses,
  answer: (status) => openAccount.setEmploymentStatus(status),
  notes: (
    <>
      <TaxNote />
      <Spacer.V spacing={3} />
      <AccessNote />
    </>
  ),
});
