import { useState } from 'react';

import { createPin } from '../../core/signIn/createPin';
import { isValidPin } from '../../core/signIn/pin';
import { useDispatch, useSelector } from '../../core/store/hooks';
import type { ScreenProps } from '../../navigation/router/navigator';
import { OnboardAppBar } from '../Onboarding/shared/OnboardAppBar';
import { Pin } from './Pin';

export const CreatePin = ({ navigation }: ScreenProps) => {
  const dispatch = useDispatch();
  const [pin, setPin] = useState('');
  return (
    <Pin
      title={`${useSelector((state) => createPin.getActionText(state))} Pin`}
      pin={pin}
      onChange={setPin}
      onSubmit={(typed) => dispatch(createPin.setPin(typed))}
      header={<OnboardAppBar.MultiRowBack />}
      buttonText="Next"
      navigation={navigation}
    />
  );
};

export const ConfirmPin = ({ navigation }: ScreenProps) => {
  const dispatch = useDispatch();
  const [pin, setPin] = useState('');
  const first = useSelector((state) => createPin.getPin(state));
  return (
    <Pin
      title="Confirm PIN"
      pin={pin}
      onChange={setPin}
      onSubmit={(typed) => dispatch(createPin.setConfirmPin(typed))}
      errorText={isValidPin(pin) && first && pin !== first ? 'PIN codes must match' : undefined}
      header={<OnboardAppBar.MultiRowBack />}
      buttonText="Submit"
      navigation={navigation}
    />
  );
};
