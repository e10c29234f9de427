import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ShakeHandle } from '../../../../design/widgets/animations/Shakeable';
import { ChooseInvestmentDestination } from './ChooseInvestmentDestination';
import { ChooseInvestmentSource } from './ChooseInvestmentSource';

export type PickersHandle = { shakeSource: () => void; shakeDestination: () => void };

/** Pickers for the source and the destination of a deposit. */
export const SourceDestinationPickers = ({ ref }: { ref?: Ref<PickersHandle> }) => {
  const source = useRef<ShakeHandle>(null);
  const destination = useRef<ShakeHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      shakeSource: () => source.current?.shake(),
      shakeDestination: () => destination.current?.shake(),
    }),
    [],
  );
  return (
    <View style={styles.row}>
      <ChooseInvestmentSource ref={source} />
      <ChooseInvestmentDestination ref={destination} />
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } });
