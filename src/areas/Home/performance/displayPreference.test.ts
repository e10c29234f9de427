import { jsonStorage } from '../../../core/storage/jsonStorage';
import { createDisplayPreference } from './displayPreference';

const key = '@velor:blendedHomePerformanceDisplaySettings';
const read = () => new Promise(setImmediate);
const nothing = () => {};

afterEach(() => jsonStorage.clear(key));

test('the preference is restored at the next start', async () => {
  const first = createDisplayPreference();
  expect(first.get()).toEqual({ periodKey: 'YTD', unit: 'PERCENT' });
  first.setUnit('DOLLAR');
  first.setPeriodKey('all');
  await read();
  const second = createDisplayPreference();
  second.subscribe(nothing);
  await read();
  expect(second.get()).toEqual({ periodKey: 'all', unit: 'DOLLAR' });
});

test('a choice made while the storage is read wins, also over a malformed value', async () => {
  await jsonStorage.set(key, { periodKey: 'all', unit: 'DOLLAR' });
  const preference = createDisplayPreference();
  preference.subscribe(nothing);
  preference.setPeriodKey('1M');
  await read();
  expect(preference.get()).toEqual({ periodKey: '1M', unit: 'PERCENT' });

  await jsonStorage.set(key, 'broken');
  const next = createDisplayPreference();
  next.subscribe(nothing);
  await read();
  expect(next.get()).toEqual({ periodKey: 'YTD', unit: 'PERCENT' });
});
