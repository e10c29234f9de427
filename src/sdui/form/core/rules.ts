import type { FormElement, FormRule, FormValues } from '../types';
import { decodeReference, valueAt } from './pointer';
import { findErrors } from './schema';

/** A rule about an answer that is absent does not hold. The reference "" means all answers. */
export const validateRule = ({ ref, schema }: FormRule, values: FormValues) => {
  const path = ref === '' ? [] : decodeReference(ref);
  const target = path && valueAt(values, path);
  return target !== undefined && findErrors(schema, target)?.length === 0;
};

export const shouldRenderElement = (element: FormElement, values: FormValues) =>
  !('rule' in element && element.rule) || validateRule(element.rule, values);
