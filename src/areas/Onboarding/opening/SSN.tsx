import { useState } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { usePageMemory } from '../../../navigation/pageMemory';
import { AnswerForm } from '../shared/AnswerForm';
import { SecurityNotes } from '../shared/notes';
import { OnboardAppBar } from '../shared/OnboardAppBar';
import { openAccount } from './openAccount';

/** Remembers that the number was edited, never the number: after an unlock it is typed again. */
const begin = () => ({ isChanging: false });

export const SSN = () => {
  const dispatch = useDispatch();
  const [{ isChanging }, remember] = usePageMemory(begin);
  const stored = useSelector((state) => (isChanging ? '' : state.openAccount.ssn));
  const [ssn, setSSN] = useState({
    rawValue: stored.replaceAll('-', ''),
    formatted: stored,
    valid: stored !== '',
    error: '',
  });
  const [wasBlurred, setWasBlurred] = useState(false);
  const submit = () => {
    if (!ssn.valid) return;
    remember({ isChanging: false });
    dispatch(openAccount.setSSN(ssn.formatted));
  };
  return (
    <AnswerForm
      title="Your Social Security Number"
      errors={wasBlurred && ssn.rawValue ? [ssn.error] : []}
      button={{ text: 'Next', status: ssn.valid ? 'active' : 'disabled', onPress: submit }}
    >
      <VelorInput_DEPRECATED.MaskedSSN
        autoFocus
        value={ssn.rawValue}
        inputProps={{ accessibilityLabel: 'Social Security Number', onSubmitEditing: submit }}
        onChange={(change) => {
          setSSN(change);
          remember({ isChanging: true });
        }}
        onLeave={() => setWasBlurred(true)}
      />
      <SecurityNotes />
    </AnswerForm>
  );
};

export const SSNDetail = () => {
  const dispatch = useDispatch();
  const title = 'We are required by law (US Patriot Act) to collect your SSN to verify your identity.';
  return (
    <SimplePage
      AppBar={<OnboardAppBar.MultiRowBack title={title} />}
      Body={
        <VelorText.BodyOne color="text.secondary">
          We take your security extremely seriously, using bank-grade encryption to protect your information.
        </VelorText.BodyOne>
      }
      button={{ text: 'Continue', status: 'active', onPress: () => dispatch(openAccount.next()) }}
    />
  );
};
