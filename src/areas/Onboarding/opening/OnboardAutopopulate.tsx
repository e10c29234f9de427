import { useEffect, useState } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { hasPin } from '../../../core/user/selectors';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { openAccount } from './openAccount';

const MIN_WAIT = 3000;

const titles = {
  waiting: 'Please wait while we gather your account information to help you sign up.',
  found: "We've auto-populated your account info from a previous account. Please continue as we verify a few details.",
  nothing: "We'll have to gather some details from you before creating an account.",
};

/** Waits for the answers of an earlier application. */
export const OnboardAutopopulate = () => {
  const dispatch = useDispatch();
  const isClient = useSelector(hasPin);
  const { isFetchingAutopopulate, hasAutopopulated } = useSelector((state) => state.openAccount);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), MIN_WAIT);
    return () => clearTimeout(timer);
  }, []);

  const isWaiting = isFetchingAutopopulate || (isClient && !isReady);
  const answered = isWaiting ? 'waiting' : hasAutopopulated ? 'found' : 'nothing';
  return (
    <SimplePage
      title={titles[isClient ? answered : 'nothing']}
      button={{
        text: 'Continue',
        status: isWaiting ? 'disabled' : 'active',
        onPress: () => dispatch(openAccount.next()),
      }}
    />
  );
};
