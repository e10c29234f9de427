import { type ComponentProps, useEffect, useRef } from 'react';

import { useDispatch } from '../../../../core/store/hooks';
import type { AddressFields } from '../../../../core/validation/useAddress';
import { showAlert } from '../../../../platform/alert';
import type { JsonForm } from '../../../../sdui/form/JsonForm';
import { doAddressesMatch, useRecommendedAddress } from '../../shared/recommendedAddress';
import { changeChapter } from '../onboardV2State';

export const ADDRESS_REF = '#/properties/address';
export const RECOMMENDED_REF = '#/properties/recommendedAddress';

type NextHandler = NonNullable<ComponentProps<typeof JsonForm>['handleNext']>;

/** Checks an address before the next step. A suggested spelling is preselected. */
export const useGoToNextStep = (opening: number): NextHandler => {
  const dispatch = useDispatch();
  const { fetch } = useRecommendedAddress();
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);

  return async ({ stepCurrent, getFormValue, setFormValue, setIsWaitingForNext, goToNextStep }) => {
    if (stepCurrent.stepId !== 'OnboardAddress') return goToNextStep();
    const typedAddress = getFormValue(ADDRESS_REF) as AddressFields;
    setIsWaitingForNext(true);
    const { recommendedAddress, error } = await fetch(typedAddress);
    setIsWaitingForNext(false);
    // Drop the response if the address was edited or the page closed meanwhile.
    if (!isMounted.current || getFormValue(ADDRESS_REF) !== typedAddress) return undefined;

    const isBetter = recommendedAddress && !doAddressesMatch(recommendedAddress, typedAddress);
    setFormValue({ fieldRef: RECOMMENDED_REF, value: isBetter ? recommendedAddress : undefined });
    if (isBetter) {
      dispatch(changeChapter({ opening, typedAddress }));
      setFormValue({ fieldRef: ADDRESS_REF, value: recommendedAddress });
    }
    if (!error) return goToNextStep();
    return showAlert(
      'Address Not Recognized',
      'Although you can continue, you may be asked to verify this address later.',
      [{ text: 'Edit Address' }, { text: 'Continue', onPress: goToNextStep }],
    );
  };
};
