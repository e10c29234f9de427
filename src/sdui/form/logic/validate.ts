import type { FormErrors, FormStep, FormValues } from '../types';
import { decodeReference, findPlace, valueAt } from './pointer';
import { findErrors } from './schema';
import { isEmpty, prune } from './values';

/** Errors of these keywords only refer to other errors in the list. */
const wrappers = new Set([
  '$ref',
  '$recursiveRef',
  'allOf',
  'anyOf',
  'if',
  'dependentSchemas',
  'properties',
  'patternProperties',
  'additionalProperties',
  'unevaluatedProperties',
  'propertyNames',
  'items',
  'prefixItems',
  'additionalItems',
  'unevaluatedItems',
]);

const missingProperty = (message: string) => /required property "([^]*)"\.$/.exec(message)?.[1];

/** Errors in all answers. Empty values count as missing. */
export const validate = (values: FormValues, schema: unknown): FormErrors => {
  if (schema === undefined || schema === null) return new Map();
  const errors = findErrors(schema, prune(values, isEmpty)) ?? [];
  return new Map(
    errors
      .filter(({ keyword }) => !wrappers.has(keyword))
      .map(({ keyword, instanceLocation, error }) => {
        const missing = keyword === 'required' ? missingProperty(error) : undefined;
        const path = decodeReference(instanceLocation) ?? [];
        return [(missing === undefined ? path : [...path, missing]).join('.'), error];
      }),
  );
};

/** An error of an object applies to everything inside it. */
const hasError = (reference: string | null, errors: FormErrors, schema: unknown) => {
  const path = findPlace(reference, schema) ?? [];
  return path.some((_, place) => Boolean(errors.get(path.slice(0, place + 1).join('.'))));
};

/** Whether there is an answer and it is invalid. */
export const isRefused = (reference: string | null, values: FormValues, errors: FormErrors, schema: unknown) => {
  const path = findPlace(reference, schema) ?? [];
  return !isEmpty(valueAt(values, path)) && errors.has(path.join('.'));
};

/** Includes elements that are hidden by their rules. */
export const isStepValid = (step: FormStep | undefined, errors: FormErrors, schema: unknown) =>
  step !== undefined && !step.elements?.some((element) => 'ref' in element && hasError(element.ref, errors, schema));
