import { useState } from 'react';

import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { VDLButton } from '../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../design/widgets/drawer/Drawer';
import { TextInputV2_DEPRECATED } from '../../design/widgets/inputs/older/TextInput';

interface TextPromptProps {
  show: boolean;
  onDismiss: () => void;
  title: string;
  message?: string;
  /** Accessibility label of the input. */
  label: string;
  initialText?: string;
  yes: string;
  no?: string;
  onSubmit: (text: string) => void;
}

/** Drawer with a single text input. */
export const TextPrompt = ({
  show,
  onDismiss,
  title,
  message,
  label,
  initialText = '',
  yes,
  no,
  onSubmit,
}: TextPromptProps) => {
  const [text, setText] = useState(initialText);
  const submit = () => {
    onDismiss();
    onSubmit(text);
  };
  return (
    <Drawer show={show} onDismiss={onDismiss} title={title}>
      {message && <VelorText.BodyTwo color="text.secondary">{message}</VelorText.BodyTwo>}
      <Spacer.V spacing={message ? 5 : 2} />
      <TextInputV2_DEPRECATED accessibilityLabel={label} autoCapitalize="none" value={text} onChangeText={setText} />
      <Spacer.V spacing={5} />
      <VDLButton variant="primary" text={yes} onPress={submit} />
      {no && (
        <>
          <Spacer.V spacing={3} />
          <VDLButton variant="secondary" text={no} onPress={onDismiss} />
        </>
      )}
    </Drawer>
  );
};
