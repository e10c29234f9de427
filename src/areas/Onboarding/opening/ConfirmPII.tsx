import { useEffect } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { StoreAction } from '../../../core/store/types';
import { PencilRow, SecretPencilRow } from '../../../design/widgets/inputs/older/InputRows';
import { getButtonStatus } from '../../../design/widgets/simple-page/PageButton';
import { useNavigationFocus } from '../../../navigation/hooks';
import { AnswerForm } from '../shared/AnswerForm';
import { getAnswer } from './Citizenship';
import { findCountry } from './countries';
import { showDate } from './dates';
import { LockedPhone } from './LockedPhone';
import { openAccount } from './openAccount';
import { getProfileOf, type Profile } from './profile';
import { submitProfile } from './submit';

type Row = {
  label: string;
  value: string;
  fieldName: string;
  edit: () => StoreAction;
  isSecret?: boolean;
  missing?: string;
};

const identityRows = ({ birthday, ssn }: Profile): Row[] => [
  {
    label: 'Date of Birth',
    value: showDate(birthday),
    fieldName: 'birthday',
    edit: () => openAccount.editField('birthday'),
  },
  {
    label: 'Social Security Number',
    value: ssn.split('-').join(' - '),
    fieldName: 'ssn',
    isSecret: true,
    edit: () => openAccount.editField('ssn'),
  },
];

const nameOf = (cca2: string) => findCountry(cca2)?.name ?? cca2;

const otherRows = (profile: Profile): (Row | false | undefined)[] => {
  const { citizenship, visaType, visaExpiry, citizenshipCountry, birthCountry, accountType } = profile;
  return [
    {
      label: 'Citizenship',
      value: getAnswer(citizenship),
      fieldName: 'citizenship',
      edit: () => openAccount.editField('citizenship'),
    },
    visaType !== undefined && {
      label: 'Visa Type',
      value: visaType,
      fieldName: 'visa-type',
      edit: () => openAccount.editCitizenshipField('visaType'),
    },
    visaExpiry !== undefined && {
      label: 'Visa Expiration',
      value: showDate(visaExpiry),
      fieldName: 'visa-expiration',
      edit: () => openAccount.editCitizenshipField('visaExpiry'),
    },
    citizenshipCountry !== undefined && {
      label: 'Citizenship Country',
      value: nameOf(citizenshipCountry),
      fieldName: 'citizenship-country',
      edit: () => openAccount.editCitizenshipField('citizenshipCountry'),
    },
    birthCountry !== undefined && {
      label: 'Birth Country',
      value: nameOf(birthCountry),
      fieldName: 'birth-country',
      edit: () => openAccount.editCitizenshipField('birthCountry'),
    },
    accountType !== null &&
      accountType !== 'individual' && {
        label: 'Goal Retirement Age',
        value: String(profile.goalRetirementAge ?? ''),
        fieldName: 'goal-retirement-age',
        missing: 'Please add your answer',
        edit: () => openAccount.editField('goalRetirementAge'),
      },
  ];
};

// Same height as the editable rows, with the lock aligned to their pencil icons.
const lockedRow = { paddingVertical: 20, paddingRight: 8 };

/** Shows all personal answers for a last check before they are sent. */
export const ConfirmPII = () => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const isFocused = useNavigationFocus();
  const answers = useSelector((state) => state.openAccount);
  const profile = getProfileOf(answers);
  useEffect(() => {
    if (isFocused) dispatch(openAccount.setReachedConfirmationScreen(true));
  }, [dispatch, isFocused]);

  const drawRow = ({ fieldName, edit, isSecret, ...row }: Row) => {
    const AnswerRow = isSecret ? SecretPencilRow : PencilRow;
    return (
      <AnswerRow
        {...row}
        key={row.label}
        name={fieldName}
        onIconPress={() => {
          void track('edited-pii', { fieldName });
          dispatch(edit());
        }}
      />
    );
  };
  return (
    <AnswerForm
      title="Confirm Personal Information"
      button={{
        text: 'Confirm',
        status: getButtonStatus(answers.isProfileSubmitInFlight, true),
        onPress: () => dispatch(submitProfile()),
      }}
    >
      {identityRows(profile).map(drawRow)}
      <LockedPhone phone={profile.phone} style={lockedRow} />
      {otherRows(profile).map((row) => row && drawRow(row))}
    </AnswerForm>
  );
};
