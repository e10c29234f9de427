import { errorReporter } from '../../../platform/errorReporter';
import { hasSeen, legal, rule, select, step, text, textInput } from '../testing/exampleForm';
import type { FormElement } from '../types';
import { canAutoProgress } from './autoProgress';
import { resolveNone } from './choices';
import { decodeReference, findPlace } from './pointer';
import { isHiddenFromReplay } from './privacy';
import { validateRule } from './rules';
import { formatCurrency, formatInputValue } from './textInput';
import { isStepValid, validate } from './validate';
import { createFormValues } from './values';

jest.mock('../../../core/rest/client', () => ({ POST: async () => ({}) }));

const report = jest.spyOn(errorReporter, 'captureException').mockImplementation(() => {});
beforeEach(() => report.mockClear());

test.each([
  ['#', []],
  ['#/address/zipCode', ['address', 'zipCode']],
  ['#/a~1b/m~0n/c%20d', ['a/b', 'm~n', 'c d']],
  ['#/', ['']],
  ['/address', undefined],
  ['#address', undefined],
  ['#/%E0%A4%A', undefined],
  ['#/a/__proto__/b', undefined],
  [null, undefined],
])('the reference %s', (reference, path) => {
  expect(decodeReference(reference)).toEqual(path);
});

const listing = (...names: string[]) => ({ properties: Object.fromEntries(names.map((name) => [name, {}])) });

test.each([
  ['#/properties/address', listing('address'), ['address']],
  ['#/properties/address/properties/a~1b', listing('address'), ['address', 'a/b']],
  ['#/properties/address', listing('address', 'properties'), ['properties', 'address']],
  ['#/properties/address', { required: ['address'] }, ['properties', 'address']],
  ['#/properties/address', null, ['properties', 'address']],
  ['#/address/properties/city', listing('address'), ['address', 'properties', 'city']],
  ['#/properties', listing('address'), ['properties']],
  ['#/properties/__proto__', listing('address'), undefined],
])('where %s leads in a form with the schema %j', (reference, schema, path) => {
  expect(findPlace(reference, schema)).toEqual(path);
});

test('an invalid reference reads as missing, is not written, and is reported once', () => {
  const form = createFormValues({ a: 1 });
  for (const fieldRef of ['#/__proto__/isAdmin', 'a/b']) {
    form.setFormValue({ fieldRef, value: true });
    expect(form.getFormValue(fieldRef)).toBeUndefined();
  }
  expect(form.getLatestFormValues()).toEqual({ a: 1 });
  expect({}).not.toHaveProperty('isAdmin');
  expect(form.getFormValue('#/constructor')).toBeUndefined();
  expect(form.getFormValue('#/a/toFixed')).toBeUndefined();
  expect(report).toHaveBeenCalledTimes(2);
});

test('each write creates a new object with missing parts added, and can be read immediately', () => {
  const form = createFormValues(undefined);
  const before = form.getLatestFormValues();
  form.setFormValue({ fieldRef: '#/people/1/name', value: 'Ada' });
  form.setFormValue({ fieldRef: '#/people/0', value: { name: 'Ben' } });
  form.setFormValue({ fieldRef: '#/city', value: 'Boston' });
  const after = form.getLatestFormValues();
  expect(before).toEqual({});
  expect(after).toEqual({ people: [{ name: 'Ben' }, { name: 'Ada' }], city: 'Boston' });

  form.setFormValue({ fieldRef: '#/people/1/name', value: undefined });
  form.setFormValue({ fieldRef: '#/city', value: undefined });
  form.setFormValue({ fieldRef: '#/address/street', value: undefined });
  expect(form.getLatestFormValues()).toStrictEqual({ people: [{ name: 'Ben' }, {}] });
  expect(after).toHaveProperty('city', 'Boston');
});

test('late initial values only fill missing answers', () => {
  const initial = () => ({ assets: ['stocks', 'bonds'], address: { city: 'Boston', zip: '02101' } });
  const form = createFormValues(initial());
  form.setFormValue({ fieldRef: '#/assets', value: ['stocks'] });
  form.setFormValue({ fieldRef: '#/address/zip', value: undefined });
  const answered = form.getLatestFormValues();

  form.takeInitialValues(initial());
  expect(form.getLatestFormValues()).toBe(answered);

  const hostile = JSON.parse('{"__proto__": {"isAdmin": true}, "constructor": 1}');
  form.takeInitialValues({ ...initial(), ...hostile, address: { city: 'Salem', street: 'Main' }, age: 40 });
  expect(form.getLatestFormValues()).toEqual({
    assets: ['stocks'],
    address: { city: 'Boston', street: 'Main' },
    age: 40,
  });
  expect({}).not.toHaveProperty('isAdmin');
  expect(Object.hasOwn(form.getLatestFormValues(), 'constructor')).toBe(false);
});

describe('validation', () => {
  const schema = Object.freeze({
    type: 'object',
    required: ['name'],
    additionalProperties: false,
    properties: {
      name: { type: 'string' },
      address: {
        type: 'object',
        required: ['zipCode'],
        properties: { zipCode: { type: 'string', pattern: '^\\d{5}$' }, city: { type: 'string' } },
      },
      'a/b': { type: 'number', minimum: 3 },
      email: { format: 'email' },
    },
    if: { required: ['email'] },
    // oxlint-disable-next-line unicorn/no-thenable -- a JSON Schema keyword
    then: { required: ['phone'] },
  });

  test.each<[string, Record<string, unknown>, string[]]>([
    ['no error', { name: 'Ada' }, []],
    ['empty values count as missing', { name: '', address: { zipCode: null, city: [''] } }, ['name']],
    ['a missing property inside an object', { name: 'Ada', address: { city: 'Boston' } }, ['address.zipCode']],
    ['each error once, at its own path', { address: { zipCode: '1' }, 'a/b': 2 }, ['a/b', 'address.zipCode', 'name']],
    ['a condition', { name: 'Ada', email: 'ada@example.com' }, ['phone']],
    ['an object instead of a text', { name: { first: 'Ada' } }, ['name']],
  ])('%s', (_, values, keys) => {
    expect([...validate(values, schema).keys()].sort()).toEqual(keys);
  });

  test('without a schema, or with an invalid one, there are no errors', () => {
    const broken = { properties: { name: { pattern: '(' } } };
    expect(validate({}, null).size).toBe(0);
    expect(report).not.toHaveBeenCalled();
    expect(validate({ name: 'Ada' }, broken).size).toBe(0);
    expect(validate({ name: 'Ben' }, broken).size).toBe(0);
    expect(report).toHaveBeenCalledTimes(1);
    expect(validateRule(rule('#/name', { pattern: '(' }), { name: 'Ada' }, null)).toBe(false);
  });

  test.each<[string, FormElement, string, boolean]>([
    ['its own error', textInput({ ref: '#/address/zipCode' }), 'address.zipCode', false],
    ['an error of the surrounding object', textInput({ ref: '#/address/zipCode' }), 'address', false],
    ['an error inside it', textInput({ ref: '#/address' }), 'address.zipCode', true],
    ['an error of all answers', textInput({ ref: '#/address' }), '', true],
    ['a reference to all answers', hasSeen({ ref: '#' }), 'address', true],
    ['a hidden element', textInput({ ref: '#/name', rule: rule('#/age', true) }), 'name', false],
    ['no reference', text({ text: 'Hello' }), 'name', true],
  ])('whether a step is valid: %s', (_, element, key, isValid) => {
    expect(isStepValid(step('Name', [element]), new Map([[key, 'Wrong']]), null)).toBe(isValid);
  });
});

test.each<[string, string, unknown, boolean]>([
  ['an absent answer', '#/age', {}, false],
  ['false', '#/isMarried', { const: false }, true],
  ['nothing typed', '#/name', { type: 'string' }, true],
  ['null', '#/spouse', { type: 'null' }, true],
  ['another value', '#/name', { minLength: 1 }, false],
  ['all answers', '', { required: ['name'] }, true],
  ['all answers, with one missing', '', { required: ['age'] }, false],
])('a rule about %s', (_, ref, schema, holds) => {
  const values = { name: '', isMarried: false, spouse: null, children: undefined };
  expect(validateRule(rule(ref, schema), values, null)).toBe(holds);
});

test('only the single, unanswered choice of a step opens the next step automatically', () => {
  const single = select({ ref: '#/risk' });
  const can = (elements: FormElement[], answer?: unknown, isLastStep = false) =>
    canAutoProgress({ step: step('Risk', elements), getFormValue: () => answer, isLastStep });
  expect(can([text({}), single, legal({})])).toBe(true);
  expect(can([single], 0)).toBe(true);
  expect(can([single], 'low')).toBe(false);
  expect(can([single], undefined, true)).toBe(false);
  expect(can([single, textInput({})])).toBe(false);
  expect(can([select({ multiple: true })])).toBe(false);
  expect(can([text({})])).toBe(false);
});

test('in a multiple choice, “none” excludes the others', () => {
  expect(resolveNone(['a', 'b'], ['a'])).toEqual(['a', 'b']);
  expect(resolveNone(['a', 'b', 'none'], ['a', 'b'])).toEqual(['none']);
  expect(resolveNone(['none', 'a'], ['none'])).toEqual(['a']);
});

describe('text formats during typing', () => {
  test.each([
    ['CURRENCY', '', ''],
    ['CURRENCY', '1234', '$1,234'],
    ['CURRENCY', '$1,234.5', '$1,234.5'],
    ['CURRENCY', '12.', '$12.'],
    ['CURRENCY', '12.345', '$12.34'],
    ['CURRENCY', '0', ''],
    ['CURRENCY', 'abc', ''],
    ['CURRENCY', '.', '$0.'],
    ['CURRENCY', '0.0', '$0.0'],
    ['CURRENCY', '0.50', '$0.50'],
    ['CURRENCY', '$.50', '$0.50'],
    ['SSN', '1234', '123-4'],
    ['SSN', '123456', '123-45-6'],
    ['SSN', '1234567890', '123-45-6789'],
    ['DATE', '123', '12/3'],
    ['DATE', '12311999', '12/31/1999'],
    ['DATE', '12/', '12/'],
    ['NUMBER', '42', 42],
    ['NUMBER', '0', ''],
    ['NUMBER', '', ''],
    ['NUMBER', '4x', ''],
    ['TEXT', ' as it is', ' as it is'],
  ] as const)('%s %s', (type, typed, stored) => {
    expect(formatInputValue(type, typed)).toBe(stored);
  });

  test('an amount stays correct after each key', () => {
    const type = (keys: string, from = '') =>
      keys.split('').reduce<string>((shown, key) => String(formatCurrency(shown + key)), from);
    expect(type('0.50')).toBe('$0.50');
    expect(type('1234567.89')).toBe('$1,234,567.89');
    expect(type('10.05')).toBe('$10.05');
    // Delete the 1 of $1.50 to type a 2.
    expect(formatCurrency('$.50')).toBe('$0.50');
    expect(formatCurrency('$20.50')).toBe('$20.50');
  });
});

test('typed and personal answers stay out of recordings, whatever the service says', () => {
  expect(isHiddenFromReplay(textInput({ ref: '#/ssn', type: 'SSN', hideFromFullStory: false }))).toBe(true);
  expect(isHiddenFromReplay(select({ ref: '#/profile/annualIncome' }))).toBe(true);
  expect(isHiddenFromReplay(select({ ref: '#/taxFilingStatus' }))).toBe(true);
  expect(isHiddenFromReplay(select({ ref: '#/risk', hideFromFullStory: true }))).toBe(true);
  expect(isHiddenFromReplay(select({ ref: '#/risk' }))).toBe(false);
});
