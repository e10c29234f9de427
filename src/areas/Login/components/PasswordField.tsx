import { type ComponentProps, useState } from 'react';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import type { ColorToken } from '../../../design/foundations/theme/palettes';
import { TextInputV2_DEPRECATED } from '../../../design/widgets/inputs/older/TextInput';

type PasswordFieldProps = ComponentProps<typeof TextInputV2_DEPRECATED> & { eyeColor?: ColorToken };

/** Password input, masked until the eye icon is pressed. Excluded from session recordings. */
export const PasswordField = ({ eyeColor = 'text.tertiary', ...props }: PasswordFieldProps) => {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <FullStoryView exclude>
      <TextInputV2_DEPRECATED
        label="Password"
        autoCapitalize="none"
        autoComplete="current-password"
        secureTextEntry={isHidden}
        {...props}
        RightItem={
          <PressableOpacityV2
            accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
            onPress={() => setIsHidden(!isHidden)}
            hitSlop={10}
          >
            <VelorIcon.Eye width={24} height={24} colorSetting={eyeColor} isEyeOpen={isHidden} />
          </PressableOpacityV2>
        }
      />
    </FullStoryView>
  );
};
