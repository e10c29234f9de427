import { Fragment } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { SelectV2 } from '../../../design/widgets/select/SelectV2';
import { isHiddenFromReplay } from '../core/privacy';
import type { FormElement } from '../types';
import { ListHeader } from './ListHeader';

type OptionDrawerProps = {
  /** Whose answer it is. */
  element: FormElement;
  show: boolean;
  onDismiss: () => void;
  title?: string | null;
  disclaimer?: string | null;
  options: { title: string | null; value: string | null }[] | null | undefined;
  /** The answer. */
  chosen: unknown;
  /** Called for any other option, after which the drawer closes. */
  onChoose: (value: string | null) => void;
  /** Called for the option that is the answer. */
  onClear: () => void;
};

/** One answer out of a list that rises from the bottom. */
export const OptionDrawer = ({
  element,
  show,
  onDismiss,
  title,
  disclaimer,
  options,
  chosen,
  onChoose,
  onClear,
}: OptionDrawerProps) => {
  const maxHeight = useWindowDimensions().height * 0.55;
  const press = (value: string | null) => {
    if (value === chosen) return onClear();
    onChoose(value);
    onDismiss();
  };
  return (
    <Drawer show={show} onDismiss={onDismiss} label={title ?? undefined}>
      {/* Recorders see a drawer outside of the element that has opened it. */}
      <FullStoryView name={element.__typename} exclude={isHiddenFromReplay(element)}>
        <ScrollView stickyHeaderIndices={[0]} nestedScrollEnabled style={{ maxHeight }}>
          <ListHeader title={title ?? ''} disclaimer={disclaimer} />
          {options?.map((option, place) => (
            <Fragment key={place}>
              {place > 0 && <Divider />}
              <SelectV2
                noBorders
                title={option.title ?? ''}
                selected={option.value === chosen}
                onPress={() => press(option.value)}
              />
            </Fragment>
          ))}
        </ScrollView>
      </FullStoryView>
    </Drawer>
  );
};
