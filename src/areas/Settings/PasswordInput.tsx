import { FullStoryView } from '../../core/analytics/FullStoryView';
import { VelorIcon } from '../../design/foundations/icons/VelorIcon';
import { Input, InputActionElement, InputLabel, type InputProps } from '../../design/widgets/inputs/Input';

type PasswordInputProps = Omit<InputProps, 'children' | 'secureTextEntry'> & { label: string };

/** Masked until the eye icon is pressed. Excluded from session recordings. */
export const PasswordInput = ({ label, ...props }: PasswordInputProps) => (
  <FullStoryView exclude>
    <Input returnKeyType="done" autoCapitalize="none" {...props} secureTextEntry>
      <InputLabel>{label}</InputLabel>
      <InputActionElement>
        {({ masked, setMasked, fillColor }) => (
          <VelorIcon.Eye
            width={16}
            height={16}
            isEyeOpen={!masked}
            fill={fillColor}
            accessibilityLabel={masked ? 'Show password' : 'Hide password'}
            hitSlop={14}
            onPress={() => setMasked((now) => !now)}
          />
        )}
      </InputActionElement>
    </Input>
  </FullStoryView>
);
