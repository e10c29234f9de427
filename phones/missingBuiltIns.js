// What Node and browsers have and the phones' engine lacks, found by listing what each of them holds.
const missing = {
  globalThis: 'WebAssembly SharedArrayBuffer Atomics DisposableStack AsyncDisposableStack Float16Array',
  Array: 'fromAsync',
  'Array.prototype': 'toSorted',
  'ArrayBuffer.prototype': 'resize transfer',
  Intl: 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter',
  'Intl.DateTimeFormat.prototype': 'formatRange',
  'Intl.NumberFormat.prototype': 'formatRange formatToParts',
  JSON: 'rawJSON',
  Math: 'f16round',
  RegExp: 'escape',
  Symbol: 'dispose asyncDispose',
  // Packages bring these classes, without all that they have elsewhere.
  AbortSignal: 'any timeout',
  URL: 'canParse parse',
};

/** Each with where it would be found, as in `Array.prototype.toSorted`. */
export const missingBuiltIns = Object.entries(missing).flatMap(([owner, names]) =>
  names.split(' ').map((name) => `${owner}.${name}`),
);

/** Takes them out of the engine in which it runs. Stands on its own: tests send it into a page. */
export const removeBuiltIns = (names) => {
  for (const name of names) {
    const path = name.split('.');
    const last = path.pop();
    let owner = globalThis;
    for (const part of path) owner = owner && owner[part];
    if (owner) Reflect.deleteProperty(owner, last);
  }
};
