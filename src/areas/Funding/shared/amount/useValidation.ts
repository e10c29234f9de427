import { useCallback, useEffect, useMemo, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { useUserState } from '../../../../core/user/selectors';
import { useAccountQuery, useInvestmentLimitsQuery } from '../../../../graphql/generated/operations';
import { announce } from '../../../../platform/announce';
import {
  generalDepositValidator,
  type InfoMessage,
  strategyDepositValidator,
  type ValidationProps,
  withdrawalValidator,
} from './rules';

/** Milliseconds for which a refused key is explained. */
const REFUSAL_TIME = 2000;

/** `result` judges the amount on screen. `message` can also explain a refused key for a moment. */
export const useValidation = (props: ValidationProps, amount: number) => {
  // Callers pass a new object on each render: keep the old one until a value in it changes.
  const [given, setGiven] = useState(props);
  if (!shallowEqual(given, props)) setGiven(props);
  const { context, accountId } = given;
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
  const result = useMemo(() => validate(amount), [validate, amount]);

  const [refusal, setRefusal] = useState<{ infoText?: InfoMessage }>();
  useEffect(() => {
    if (!refusal) return undefined;
    const timer = setTimeout(() => setRefusal(undefined), REFUSAL_TIME);
    return () => clearTimeout(timer);
  }, [refusal]);

  const canTypeNextAmount = useCallback(
    (next: number) => {
      const { canEnter, infoText } = validate(next);
      setRefusal(canEnter ? undefined : { infoText });
      return canEnter;
    },
    [validate],
  );

  /** Result that a failed attempt to submit has highlighted. */
  const [highlighted, setHighlighted] = useState<typeof result>();
  /** Shows and announces why the amount on screen can't be submitted. */
  const handleInvalidSaveAttempt = () => {
    const { isValid, infoText } = result;
    announce(isValid || amount ? (infoText?.value ?? '') : 'Enter an amount');
    setRefusal(undefined);
    setHighlighted(result);
  };

  const message: InfoMessage | undefined =
    highlighted === result && result.infoText
      ? { ...result.infoText, color: 'states.error' }
      : (refusal ?? result).infoText;
  return { result, message, validate, canTypeNextAmount, handleInvalidSaveAttempt };
};
