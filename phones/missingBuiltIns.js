// Built-ins that Node and browsers have and the phones' engine lacks, found by comparing their globals.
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
  // Packages provide these classes, but without some members.
  AbortSignal: 'any timeout',
  URL: 'canParse parse',
};

/** Full paths, such as `Array.prototype.toSorted`. */
export const missingBuiltIns = Object.entries(missing).flatMap(([owner, names]) =>
  names.split(' ').map((name) => `${owner}.${name}`),
);

/** Removes built-ins from the current engine. Must not use anything outside itself, because tests run it in a page. */
export const removeBuiltIns = (names) => {
  for (const name of names) {
    const path = name.split('.');
    const last = path.pop();
    let owner = globalThis;
    for (const part of path) owner = owner && owner[part];
    if (owner) Reflect.deleteProperty(owner, last);
  }
};
