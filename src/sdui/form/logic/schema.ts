import { type OutputUnit, type Schema, Validator } from '@cfworker/json-schema';

import { isJsonObject } from '../../../utils/json';
import { reportOnce } from './reportOnce';
import { prune } from './values';

const validators = new WeakMap<object, Validator>();

const makeValidator = (schema: Schema | boolean) => new Validator(schema, '2019-09', false);

const validatorOf = (schema: unknown) => {
  if (typeof schema === 'boolean') return makeValidator(schema);
  if (!isJsonObject(schema)) throw new Error('it is no object');
  const known = validators.get(schema);
  if (known) return known;
  // The validator modifies its schema, but Apollo Client's data is frozen.
  const validator = makeValidator(JSON.parse(JSON.stringify(schema)));
  validators.set(schema, validator);
  return validator;
};

/** All validation errors of a value; undefined if the schema itself is invalid. */
export const findErrors = (schema: unknown, value: unknown): OutputUnit[] | undefined => {
  try {
    return validatorOf(schema).validate(prune(value, (item) => item === undefined)).errors;
  } catch (error) {
    reportOnce(`A form's schema can't be used: ${error instanceof Error ? error.message : String(error)}`);
    return undefined;
  }
};
