import { useState } from 'react';

import { VelorIcon } from '../../../foundations/icons/VelorIcon';

const hideDigits = (text: string) => text.replace(/\d/g, '•');

/** Hides the digits of a sensitive value until the eye button is pressed. */
export const useSecret = (isSecret = true) => {
  const [isShown, setIsShown] = useState(false);
  const isHidden = isSecret && !isShown;
  const Eye = isSecret && (
    <VelorIcon.Eye
      width={24}
      height={24}
      colorSetting="icon.secondary"
      isEyeOpen={isHidden}
      accessibilityLabel={isHidden ? 'Show' : 'Hide'}
      hitSlop={10}
      onPress={() => setIsShown(isHidden)}
    />
  );
  return { isHidden, Eye, show: isHidden ? hideDigits : (text: string) => text };
};
