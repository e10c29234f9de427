import { Children, memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { Column } from '../../../foundations/layout/Layout';
import { Spacer } from '../../../foundations/layout/Spacer';
import { VelorText } from '../../../foundations/text/Text';
import { useColor } from '../../../foundations/theme/colors';
import { Announced } from '../../feedback/Announced';
import { useSecret } from './secret';
import { type InputChange, PlainVelorInput } from './VelorInput';

type InputColumnProps = { children?: ReactNode; errors?: string | string[] };

/** Stacks a form's inputs above a reserved space for errors. */
export const InputColumn = memo(({ children, errors }: InputColumnProps) => (
  <Column flex={0} style={styles.column}>
    {Children.map(children, (child, index) => (
      <>
        {index > 0 && <Spacer.V spacing={4} />}
        {child}
      </>
    ))}
    <View style={styles.errors}>
      <Announced>
        <VelorText.Caption color="states.error">{Array.isArray(errors) ? errors.join('\n') : errors}</VelorText.Caption>
      </Announced>
    </View>
  </Column>
));

type RowProps = { label: string; value: string; name: string };

/** A row that becomes editable when its pencil is pressed. */
export const EditableLabel = ({ onEdit, ...props }: RowProps & { onEdit: (change: InputChange) => void }) => {
  const field = useRef<TextInputInstance>(null);
  const [editable, setEditable] = useState(false);
  useEffect(() => {
    if (editable) field.current?.focus();
    else field.current?.blur();
  }, [editable]);
  return (
    <PlainVelorInput
      {...props}
      ref={field}
      onChange={onEdit}
      editable={editable}
      showEditIcon
      onIconPress={() => setEditable(true)}
      onBlur={() => setEditable(false)}
    />
  );
};

type PencilRowProps = RowProps & {
  onIconPress?: () => void;
  showEditIcon?: boolean;
  testID?: string;
  /** Shown instead of a required value that is missing. */
  missing?: string;
};

/** A value that is edited on another page, which the whole row opens. */
export const PencilRow = ({ onIconPress, showEditIcon = true, testID, missing, value, ...props }: PencilRowProps) => {
  const color = useColor('states.error');
  return (
    <PlainVelorInput
      {...props}
      value={value || (missing ?? '')}
      inputStyle={!value && missing ? { color } : undefined}
      editable={false}
      showEditIcon={showEditIcon}
      onRowPress={onIconPress}
      testID={testID || undefined}
    />
  );
};

/**
 * A `PencilRow` with a hidden value. The eye button is outside the row, because screen readers treat the row as a
 * single button.
 */
export const SecretPencilRow = ({ value, ...props }: PencilRowProps) => {
  const { Eye, show } = useSecret();
  return (
    <View>
      <PencilRow {...props} value={show(value)} />
      <View style={styles.eye}>{Eye}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { justifyContent: 'flex-start' },
  // Aligned with the row's pencil.
  eye: { position: 'absolute', right: 48, bottom: 0, height: 64, justifyContent: 'center' },
  errors: { minHeight: 44, marginVertical: 8 },
});
