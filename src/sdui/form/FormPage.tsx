import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';

import { TextInputGroup } from '../../design/widgets/inputs/TextInputGroup';
import { useFocusInView } from '../../platform/focusInView';
import { useReducedMotion } from '../../platform/reducedMotion';
import { focusForScreenReader } from '../../platform/screenReaderFocus';
import { FormElementList } from './elements/FormElementList';
import { useJsonForm } from './FormContext';
import { renderFormElement } from './FormElement';
import { FormPageHeader } from './FormPageHeader';
import { shouldRenderElement } from './logic/rules';
import type { FormStep } from './types';

/** Duration of the page transition. */
export const slideTime = 300;

/**
 * False until the page has arrived: focusing an input outside the screen would scroll the pages to a wrong position.
 */
const useHasArrived = (isCurrent: boolean) => {
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasArrived(isCurrent), slideTime);
    return () => clearTimeout(timer);
  }, [isCurrent]);
  return isCurrent && hasArrived;
};

/** Moves the screen reader's focus to a new page's title, unless one of its fields takes the focus. */
const useTitleFocus = (opensForm: boolean, hasArrived: boolean, hasField: boolean) => {
  const title = useRef<ComponentRef<typeof View>>(null);
  // The first page is announced when the form opens.
  const isOpening = useRef(opensForm);
  const focusNewTitle = useEffectEvent(() => {
    if (!isOpening.current && !hasField) focusForScreenReader(title.current);
    isOpening.current = false;
  });
  useEffect(() => {
    if (hasArrived) focusNewTitle();
  }, [hasArrived]);
  return title;
};

export const FormPage = ({ step, opensForm }: { step: FormStep; opensForm: boolean }) => {
  const { schema, stepCurrent, getFormValues, renderStepContent } = useJsonForm();
  const values = getFormValues();
  const all = step.elements ?? [];
  const isCurrent = step === stepCurrent;
  const hasArrived = useHasArrived(isCurrent);
  const titleRef = useTitleFocus(
    opensForm,
    hasArrived,
    all.some(({ __typename }) => __typename === 'UiFormTextInputComponent'),
  );
  return (
    <TextInputGroup autoFocus={hasArrived}>
      <FormElementList
        scrollEnabled
        elements={all.filter((element) => shouldRenderElement(element, values, schema))}
        renderElement={renderFormElement}
        // Keys by original position, so that an element keeps its focus when another appears above it.
        keyExtractor={(element) => String(all.indexOf(element as (typeof all)[number]))}
        ListHeaderComponent={<FormPageHeader step={step} titleRef={titleRef} />}
        stickyHeaderIndices={stickyHeader}
        ListFooterComponent={<>{renderStepContent(step)}</>}
        {...useFocusInView(isCurrent)}
        // The page then keeps its height when the keyboard opens.
        automaticallyAdjustKeyboardInsets={useReducedMotion()}
        // A tap outside the inputs closes the keyboard.
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </TextInputGroup>
  );
};

const stickyHeader = [0];

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingBottom: 24 } });
