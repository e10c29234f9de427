import { Fragment, type ReactNode } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';

import { Divider } from '../basics/Divider';
import { SelectV2 } from './SelectV2';

interface OptionScrollProps<Value> {
  /** Stays visible above the options. */
  Header: ReactNode;
  options: readonly { title: string | null; value: Value }[] | null | undefined;
  chosen: unknown;
  onPress: (value: Value) => void;
}

/** Scrolling options in a drawer. */
export const OptionScroll = <Value,>({ Header, options, chosen, onPress }: OptionScrollProps<Value>) => (
  <ScrollView stickyHeaderIndices={[0]} nestedScrollEnabled style={{ maxHeight: useWindowDimensions().height * 0.55 }}>
    {Header}
    {options?.map(({ title, value }, place) => (
      <Fragment key={place}>
        {place > 0 && <Divider />}
        <SelectV2 noBorders title={title ?? ''} selected={value === chosen} onPress={() => onPress(value)} />
      </Fragment>
    ))}
  </ScrollView>
);
