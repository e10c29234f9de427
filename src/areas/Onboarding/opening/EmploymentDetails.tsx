import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import { useDispatch } from '../../../core/store/hooks';
import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { Select } from '../../../design/widgets/select/Select';
import { usePageMemory } from '../../../navigation/pageMemory';
import { autofill } from '../../../platform/autofill';
import { AnswerForm } from '../shared/AnswerForm';
import { AccessNote, EmployerNote, TaxNote } from '../shared/notes';
import { useLateErrors } from '../shared/useLateErrors';
import { openAccount } from './openAccount';
import type { EmployerInfo, EmploymentStatus } from './openAccountState';
import { employmentStatuses, findOption } from './options';

const messages = {
  employerName: "Please provide your employer's name.",
  jobTitle: 'Please provide your job title',
};

const findMissing = (employer: EmployerInfo, fields: (keyof EmployerInfo)[]) =>
  fields.filter((field) => !employer[field].trim()).map((field) => messages[field]);

type Typed = EmployerInfo & { status: EmploymentStatus };

const begin = (): Typed => ({ status: 'employed', jobTitle: '', employerName: '' });

export const EmploymentDetails = () => {
  const dispatch = useDispatch();
  const [{ status, ...employer }, remember] = usePageMemory(begin);
  const jobTitleField = useRef<TextInputInstance>(null);
  const isEmployed = status === 'employed';
  const errors = isEmployed ? findMissing(employer, ['employerName', 'jobTitle']) : [];
  const { isShown, show, page } = useLateErrors(errors);
  const submit = () => {
    if (errors.length) show();
    else dispatch(openAccount.setEmploymentDetails(status, isEmployed ? employer : null));
  };
  return (
    <AnswerForm
      {...page}
      title="Employment"
      button={{ text: 'Next', status: isShown && errors.length ? 'disabled' : 'active', onPress: submit }}
    >
      <Select
        name="employmentStatus"
        label="Employment Status"
        options={employmentStatuses}
        selected={findOption(employmentStatuses, status)}
        onSelect={({ value }) => remember({ status: value })}
      />
      {isEmployed && (
        <VelorInput_DEPRECATED
          autoCapitalize="words"
          label="Employer Name"
          {...autofill.employer}
          value={employer.employerName}
          returnKeyType="next"
          nextRef={jobTitleField}
          onChange={({ text }) => remember({ employerName: text })}
        />
      )}
      {isEmployed && (
        <VelorInput_DEPRECATED
          autoCapitalize="words"
          ref={jobTitleField}
          label="Job Title"
          {...autofill.jobTitle}
          value={employer.jobTitle}
          returnKeyType="done"
          onChange={({ text }) => remember({ jobTitle: text })}
        />
      )}
      <>
        <TaxNote color="icon.accent" />
        <AccessNote />
        {isEmployed && <EmployerNote />}
      </>
    </AnswerForm>
  );
};

export const EmploymentDetail = () => {
  const dispatch = useDispatch();
  const [{ status: _, ...employer }, remember] = usePageMemory(begin);
  const employerField = useRef<TextInputInstance>(null);
  const errors = findMissing(employer, ['jobTitle', 'employerName']);
  const { isShown, show, page } = useLateErrors(errors);
  const submit = () => {
    if (errors.length) show();
    else dispatch(openAccount.setEmployerInfo(employer));
  };
  return (
    <AnswerForm
      {...page}
      title="What's your job?"
      button={{ text: 'Continue', status: isShown && errors.length ? 'disabled' : 'active', onPress: submit }}
    >
      <VelorInput_DEPRECATED
        autoCapitalize="words"
        autoFocus
        label="Job Title"
        {...autofill.jobTitle}
        value={employer.jobTitle}
        returnKeyType="next"
        nextRef={employerField}
        onChange={({ text }) => remember({ jobTitle: text })}
      />
      <VelorInput_DEPRECATED
        autoCapitalize="words"
        ref={employerField}
        label="Employer Name"
        {...autofill.employer}
        value={employer.employerName}
        returnKeyType="done"
        onChange={({ text }) => remember({ employerName: text })}
        onSubmitEditing={submit}
      />
      <>
        <TaxNote />
        <EmployerNote />
      </>
    </AnswerForm>
  );
};
