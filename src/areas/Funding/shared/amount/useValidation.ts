import { useCallback, useMemo, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { useUserState } from '../../../../core/user/selectors';
import { useAccountQuery, useInvestmentLimitsQuery } from '../../../../graphql/generated/operations';
import { announce } from '../../../../platform/announce';
import {
  type ValidationResult,
  generalDepositValidator,
  strategyDepositValidator,
  type ValidationProps,
  withdrawalValidator,
} from './rules';

type Shown = Omit<ValidationResult, 'canEnter'>;

/** Validates each amount before it is accepted. A refused one changes only the message, not the amount on screen. */
export const useValidation = (props: ValidationProps) => {
  // Callers pass a new object on each render: keep the old one until a value in it changes.
  const [given, setGiven] = useState(props);
  if (!shallowEqual(given, props)) setGiven(props);
  const { context, accountId, sourceType } = given;
  const limits = useInvestmentLimitsQuery({ variables: { accountId }, fetchPolicy: 'cache-and-network' }).data;
  const account = useAccountQuery({ variables: { accountId }, fetchPolicy: 'cache-and-network' }).data?.account;
  const userState = useUserState();

  const validate = useMemo(() => {
    if (context === 'withdrawal') return withdrawalValidator(given, limits, account);
    if (context !== 'investment') throw new Error('Validation cannot be performed');
    return given.strategyKey && given.validationLevel === 'strategy-level'
      ? strategyDepositValidator(given, limits)
      : generalDepositValidator(given, limits, userState);
  }, [context, given, limits, account, userState]);

  const [shown, setShown] = useState<Shown>({ isValid: true, needsSource: context === 'investment' && !sourceType });

  /** Changes its identity with the limits: call it again then with the amount on screen. */
  const canTypeNextAmount = useCallback(
    (amount: number) => {
      const { canEnter, ...result } = validate(amount);
      setShown((before) => (canEnter ? result : { ...before, infoText: result.infoText }));
      return canEnter;
    },
    [validate],
  );

  /** Shows and announces why the amount on screen can't be submitted. */
  const handleInvalidSaveAttempt = (amount: number) => {
    const { isValid, infoText } = shown;
    announce(isValid || amount ? (infoText?.value ?? '') : 'Enter an amount');
    if (infoText) setShown({ ...shown, infoText: { ...infoText, color: 'states.error' } });
  };

  return { ...shown, canTypeNextAmount, handleInvalidSaveAttempt };
};
