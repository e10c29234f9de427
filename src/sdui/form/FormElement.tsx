/*
 * Turns a form element into the component registered for its type name. From the inside out, the
 * component is wrapped in a view that closes the keyboard, in a view that excludes it from replays
 * where needed, and in an error boundary. An element can contain others: the help drawer receives
 * renderFormElement and draws its contents by the same path.
 */
import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';

import { FullStoryView } from '../../core/analytics/FullStoryView';
import { generalLogger } from '../../core/reporting/loggers';
import { closeKeyboard } from '../../design/widgets/inputs/closeKeyboard';
import { ErrorBoundary } from '../../navigation/boundaries/ErrorBoundary';
import { ownValue } from '../../utils/json';
import type { RenderElement } from './elements/FormElementList';
import { UiDropdownSelect } from './elements/UiDropdownSelect';
import { UiFormSelectInput } from './elements/UiFormSelectInput';
import { UiFormSelectWithDropdown } from './elements/UiFormSelectWithDropdown';
import { UiHelpDrawerOpener } from './elements/UiHelpDrawerOpener';
import { UiLegalAgreement } from './elements/UiLegalAgreement';
import { UiText } from './elements/UiText';
import { UiTextInput } from './elements/UiTextInput';
import { isHiddenFromReplay } from './logic/privacy';
import type { FormElement, FormElementOf } from './types';

type Kind = FormElement['__typename'];

/** Undefined for elements that are never shown. */
const components: { [K in Kind]: ComponentType<{ element: FormElementOf<K> }> | undefined } = {
  UiDropdownSelectComponent: UiDropdownSelect,
  UiFormCheckboxComponent: undefined,
  UiFormHasSeenComponent: undefined,
  UiFormSelectComponent: UiFormSelectInput,
  UiFormSelectWithDropdownComponent: UiFormSelectWithDropdown,
  UiFormTextInputComponent: UiTextInput,
  // Passing the function as a prop spares the drawer an import of this module. It is declared
  // further down, which works because the arrow function reads it only when rendering.
  UiHelpDrawerComponent: ({ element }) => <UiHelpDrawerOpener element={element} renderElement={renderFormElement} />,
  UiLegalAgreementComponent: UiLegalAgreement,
  UiTextComponent: UiText,
};

const FormElementView = ({ element }: { element: FormElement }) => {
  const kind = element.__typename;
  // The table pairs each kind with a component for that kind, but the compiler can't follow this
  // for a key known only at run time, hence the cast.
  const Component = ownValue<unknown>(components, kind) as ComponentType<{ element: FormElement }> | undefined;
  // Also warns about kinds listed as undefined, such as UiFormCheckboxComponent. It stands before
  // the early return to keep the order of hooks, and logs once per mounted element and kind.
  useEffect(() => {
    if (!Component) generalLogger.warn('JsonForm::FormElement: Unregistered component', kind);
  }, [Component, kind]);
  if (!Component) return null;
  // A text input gets no such wrapper, because the touch that focuses it would also close its
  // keyboard.
  const content =
    kind === 'UiFormTextInputComponent' ? (
      <Component element={element} />
    ) : (
      // On touch end, not on touch start: closing the keyboard moves the page.
      <View onTouchEnd={closeKeyboard}>
        <Component element={element} />
      </View>
    );
  // An element that throws while rendering is replaced on its own, and the others stay.
  return (
    <ErrorBoundary tags={{ feature: `json-form-element-${kind}`, service: 'Components' }}>
      {isHiddenFromReplay(element) ? (
        <FullStoryView exclude name={kind}>
          {content}
        </FullStoryView>
      ) : (
        content
      )}
    </ErrorBoundary>
  );
};

export const renderFormElement: RenderElement = ({ item }) => <FormElementView element={item} />;
