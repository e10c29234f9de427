import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';

import { TextInputGroup } from '../../design/widgets/inputs/TextInputGroup';
import { useFocusInSight } from '../../platform/focusInSight';
import { focusForReaders } from '../../platform/readersFocus';
import { useReducedMotion } from '../../platform/reducedMotion';
import { shouldRenderElement } from './core/rules';
import { FormElementList } from './elements/FormElementList';
import { useJsonForm } from './FormContext';
import { renderFormElement } from './FormElement';
import { FormPageHeader } from './FormPageHeader';
import type { FormStep } from './types';

/** How long a page takes to slide in. */
export const slideTime = 300;

/** An input that gets the focus while its page is still outside would drag the pages into a wrong place. */
const useHasArrived = (isCurrent: boolean) => {
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasArrived(isCurrent), slideTime);
    return () => clearTimeout(timer);
  }, [isCurrent]);
  return isCurrent && hasArrived;
};

/** Readers hear of a new page by its title, unless one of its fields takes the focus. */
const useToldTitle = (opensForm: boolean, hasArrived: boolean, hasField: boolean) => {
  const title = useRef<ComponentRef<typeof View>>(null);
  // The page on which the form opens is told by whoever opened it.
  const isOpening = useRef(opensForm);
  const tell = useEffectEvent(() => {
    if (!isOpening.current && !hasField) focusForReaders(title.current);
    isOpening.current = false;
  });
  useEffect(() => {
    if (hasArrived) tell();
  }, [hasArrived]);
  return title;
};

export const FormPage = ({ step, opensForm }: { step: FormStep; opensForm: boolean }) => {
  const { schema, stepCurrent, getFormValues, renderStepContent } = useJsonForm();
  const values = getFormValues();
  const all = step.elements ?? [];
  const isCurrent = step === stepCurrent;
  const hasArrived = useHasArrived(isCurrent);
  const titleRef = useToldTitle(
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
        // An element keeps its place, and the focus, when another appears before it.
        keyExtractor={(element) => String(all.indexOf(element as (typeof all)[number]))}
        ListHeaderComponent={<FormPageHeader step={step} titleRef={titleRef} />}
        stickyHeaderIndices={stickyHeader}
        ListFooterComponent={<>{renderStepContent(step)}</>}
        {...useFocusInSight(isCurrent)}
        // The page then keeps its height, whatever the keyboard covers.
        automaticallyAdjustKeyboardInsets={useReducedMotion()}
        // A tap beside all inputs closes the keyboard.
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </TextInputGroup>
  );
};

const stickyHeader = [0];

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingBottom: 24 } });
