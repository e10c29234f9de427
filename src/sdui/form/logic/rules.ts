import type { FormElement, FormRule, FormValues } from '../types';
import { findPlace, valueAt } from './pointer';
import { findErrors } from './schema';

/** A rule about a missing answer is false. The reference "" means all answers. */
export const validateRule = ({ ref, schema }: FormRule, values: FormValues, formSchema: unknown) => {
  const path = ref === '' ? [] : findPlace(ref, formSchema);
  const target = path && valueAt(values, path);
  return target !== undefined && findErrors(schema, target)?.length === 0;
};

export const shouldRenderElement = (element: FormElement, values: FormValues, formSchema: unknown) =>
  !('rule' in element && element.rule) || validateRule(element.rule, values, formSchema);
