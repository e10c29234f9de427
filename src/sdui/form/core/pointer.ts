import { isJsonObject, ownValue } from '../../json';
import { reportOnce } from './reportOnce';

export type Path = string[];

const decode = (reference: unknown): Path | undefined => {
  if (typeof reference !== 'string' || !/^#(\/|$)/.test(reference)) return undefined;
  try {
    const path = reference.split('/').slice(1).map(decodeURIComponent);
    // This name reaches into every object.
    if (path.includes('__proto__')) return undefined;
    return path.map((segment) => segment.replaceAll('~1', '/').replaceAll('~0', '~'));
  } catch {
    return undefined;
  }
};

/** The path of a reference such as "#/address/zipCode". "#" alone means all answers and gives the empty path. */
export const decodeReference = (reference: string | null | undefined): Path | undefined => {
  const path = decode(reference);
  if (!path) reportOnce(`A form refers to ${JSON.stringify(reference)}, which names no field`);
  return path;
};

/** Whether the schema lists the answers, and none that is really named "properties". */
const listsAnswers = (schema: unknown) => {
  const answers = isJsonObject(schema) && ownValue(schema, 'properties');
  return isJsonObject(answers) && !Object.hasOwn(answers, 'properties');
};

/**
 * Where the answer lies that an element or a rule refers to. Services say it in two ways: with a pointer into the
 * answers, or with one into the form's schema, in which every other step is the schema's own word. There
 * "#/properties/address/properties/city" means the city in the address.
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

/**
 * The same values with another one at the path: what lies on the way is copied, and made where it is missing. Writing
 * undefined takes the value away.
 */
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
  // The others keep their places.
  list[Number(segment)] = after ?? null;
  return list;
};
