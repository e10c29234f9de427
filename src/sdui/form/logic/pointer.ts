import { isJsonObject, ownValue } from '../../../utils/json';
import { reportOnce } from './reportOnce';

export type Path = string[];

const decode = (reference: unknown): Path | undefined => {
  if (typeof reference !== 'string' || !/^#(\/|$)/.test(reference)) return undefined;
  try {
    const path = reference.split('/').slice(1).map(decodeURIComponent);
    // `__proto__` would reach the prototype of all objects.
    if (path.includes('__proto__')) return undefined;
    return path.map((segment) => segment.replaceAll('~1', '/').replaceAll('~0', '~'));
  } catch {
    return undefined;
  }
};

/** Path of a reference such as "#/address/zipCode". "#" means all answers and gives an empty path. */
export const decodeReference = (reference: string | null | undefined): Path | undefined => {
  const path = decode(reference);
  if (!path) reportOnce(`A form refers to ${JSON.stringify(reference)}, which names no field`);
  return path;
};

/** Whether the schema lists the answers, and none of them is itself named "properties". */
const listsAnswers = (schema: unknown) => {
  const answers = isJsonObject(schema) && ownValue(schema, 'properties');
  return isJsonObject(answers) && !Object.hasOwn(answers, 'properties');
};

/**
 * Path of the answer that an element or rule refers to. The service uses two kinds of reference: into the answers, or
 * into the form's schema. In the schema, every other segment is a keyword: "#/properties/address/properties/city" is
 * the city in the address.
 */
export const findPlace = (reference: string | null | undefined, schema: unknown): Path | undefined => {
  const path = decodeReference(reference);
  const leadsThroughSchema = path?.[0] === 'properties' && path.length > 1 && listsAnswers(schema);
  return leadsThroughSchema ? path.filter((_, step) => step % 2 === 1) : path;
};

const isPosition = (segment: string) => /^(0|[1-9]\d*)$/.test(segment);

const childOf = (container: unknown, segment: string) => {
  if (Array.isArray(container)) return isPosition(segment) ? container[Number(segment)] : undefined;
  return isJsonObject(container) ? ownValue(container, segment) : undefined;
};

export const valueAt = (values: unknown, path: Path): unknown => path.reduce(childOf, values);

/** Returns a copy with another value at the path, and adds missing objects on the way. Undefined removes the value. */
export const withValueAt = (values: unknown, path: Path, value: unknown): unknown => {
  const [segment, ...rest] = path;
  if (segment === undefined) return value;
  const container = isJsonObject(values) || Array.isArray(values) ? values : isPosition(segment) ? [] : {};
  const before = childOf(container, segment);
  const after = withValueAt(before, rest, value);
  if (after === before) return values;
  if (isJsonObject(container)) {
    const { [segment]: _, ...others } = container;
    return after === undefined ? others : { ...container, [segment]: after };
  }
  if (!isPosition(segment)) return values;
  const list = [...container];
  // Null keeps the positions of the other items.
  list[Number(segment)] = after ?? null;
  return list;
};
