import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { OptionScroll } from '../../../design/widgets/select/OptionScroll';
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
  const press = (value: string | null) => {
    if (value === chosen) return onClear();
    onChoose(value);
    onDismiss();
  };
  return (
    <Drawer show={show} onDismiss={onDismiss} label={title ?? undefined}>
      {/* Recorders see a drawer outside of the element that has opened it. */}
      <FullStoryView name={element.__typename} exclude={isHiddenFromReplay(element)}>
        <OptionScroll
          Header={<ListHeader title={title ?? ''} disclaimer={disclaimer} />}
          options={options}
          chosen={chosen}
          onPress={press}
        />
      </FullStoryView>
    </Drawer>
  );
};
