import { useState } from 'react';

import { VelorIcon } from '../../../foundations/icons/VelorIcon';

const cover = (text: string) => text.replace(/\d/g, '•');

/** Hides the digits of a sensitive value until the eye button is pressed. */
export const useSecret = (isSecret = true) => {
  const [isShown, setIsShown] = useState(false);
  const isCovered = isSecret && !isShown;
  const Eye = isSecret && (
    <VelorIcon.Eye
      width={24}
      height={24}
      colorSetting="icon.secondary"
      isEyeOpen={isCovered}
      accessibilityLabel={isCovered ? 'Show' : 'Hide'}
      hitSlop={10}
      onPress={() => setIsShown(isCovered)}
    />
  );
  return { isCovered, Eye, show: isCovered ? cover : (text: string) => text };
};
