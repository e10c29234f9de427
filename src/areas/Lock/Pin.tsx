import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, type TextInputInstance, View } from 'react-native';

import { dismissKeyboard } from '../../core/dismissKeyboard';
import { isValidPin } from '../../core/signIn/pin';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { Animations } from '../../design/widgets/animations/Animations';
import { AppBar } from '../../design/widgets/app-bar/AppBar';
import { Spinner } from '../../design/widgets/basics/VelorSpinner';
import { VDLButton } from '../../design/widgets/buttons/older/VDLButton';
import { Announced } from '../../design/widgets/feedback/Announced';
import { PageContainer } from '../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../design/widgets/page/templates';
import type { ScreenProps } from '../../navigation/router/navigator';
import { os } from '../../platform/os';
import { HiddenPin } from './HiddenPin';

type PinProps = ScreenProps & {
  title: string;
  pin: string;
  /** If these return a promise, a spinner is shown until it resolves. */
  onChange: (pin: string) => unknown;
  onSubmit?: (pin: string) => unknown;
  /** Replaces the back button. */
  header?: ReactNode;
  padHeaderVertical?: boolean;
  errorText?: string;
  buttonText?: string;
  buttonDisabled?: boolean;
  showButton?: boolean;
};

/** Tracks whether any of the given promises is pending. */
const usePendingWork = () => {
  const [count, setCount] = useState(0);
  const follow = async (work: unknown) => {
    if (!(work instanceof Promise)) return;
    setCount((before) => before + 1);
    await work;
    setCount((before) => before - 1);
  };
  return { isPending: count > 0, follow };
};

/** Spinner that only appears after a delay. */
const DelayedSpinner = () => (
  <Animations.Fade animate instant={false} delay={500}>
    <Spinner size="small" />
  </Animations.Fade>
);

/** Page for entering a PIN. */
export const Pin = ({
  title,
  pin,
  onChange,
  onSubmit,
  header = <AppBar.ConnectedBackRow />,
  padHeaderVertical = false,
  errorText,
  buttonText,
  buttonDisabled = false,
  showButton = true,
  navigation: { addListener },
}: PinProps) => {
  const input = useRef<TextInputInstance>(null);
  const hasFocus = useRef(false);
  const { isPending, follow } = usePendingWork();
  const canSubmit = !buttonDisabled && !errorText && isValidPin(pin);

  useEffect(() => (os === 'ios' ? addListener('focus', () => input.current?.focus()) : undefined), [addListener]);
  useEffect(() => dismissKeyboard, []);

  // Android doesn't reopen a dismissed keyboard while the input still has the focus.
  const showKeyboard = () => {
    const focus = () => input.current?.focus();
    if (os !== 'android' || !hasFocus.current) return focus();
    Keyboard.dismiss();
    setTimeout(focus, 100);
  };
  const submit = () => {
    if (!canSubmit) return;
    Keyboard.dismiss();
    setTimeout(() => void follow(onSubmit?.(pin)));
  };

  return (
    <PageContainer name="PIN">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          {header}
          {padHeaderVertical && <Spacer.V spacing={4} />}
        </TemplateElements.Header>
        <TemplateElements.Body style={styles.body}>
          <VelorText.Heading3>{title}</VelorText.Heading3>
          <Spacer.V spacing={3} />
          <Pressable accessible={false} tabIndex={-1} onPress={showKeyboard}>
            <HiddenPin
              pin={pin}
              onChange={(text) => void follow(onChange(text))}
              onSubmit={submit}
              onFocus={() => (hasFocus.current = true)}
              onBlur={() => (hasFocus.current = false)}
              inputRef={input}
            />
          </Pressable>
          <View style={styles.note}>
            <Spacer.V spacing={3} />
            <Announced>
              {errorText && <VelorText.Caption color="states.error">{errorText}</VelorText.Caption>}
            </Announced>
            {!errorText && isPending && <DelayedSpinner />}
          </View>
        </TemplateElements.Body>
        <TemplateElements.Footer>
          {showButton && <VDLButton variant="primary" text={buttonText} active={canSubmit} onPress={submit} />}
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center' },
  // No height, so that the PIN input doesn't move.
  note: { height: 0, alignItems: 'center' },
});
