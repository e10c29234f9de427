import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { OptionScroll } from '../../../design/widgets/select/OptionScroll';
import { isHiddenFromReplay } from '../logic/privacy';
import type { FormElement } from '../types';
import { ListHeader } from './ListHeader';

type OptionDrawerProps = {
  /** Element that the options belong to. */
  element: FormElement;
  show: boolean;
  onDismiss: () => void;
  title?: string | null;
  disclaimer?: string | null;
  options: { title: string | null; value: string | null }[] | null | undefined;
  chosen: unknown;
  /** Called for another option; the drawer then closes. */
  onChoose: (value: string | null) => void;
  /** Called for the selected option. */
  onClear: () => void;
};

/** Choice of one answer in a bottom drawer. */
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
      {/* The session recorder sees the drawer outside its element, so its content must be excluded here. */}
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
