import { goto } from '../core/navigation/commands';
import { startCore } from '../core/testing';
import { pressBack, setOnBackGesture } from './backPress';

jest.mock('../core/analytics/facade');
jest.mock('../core/socket/socket');
jest.mock('../platform/errorReporter');

test('the newest handler is asked first, then the app goes back; some pages can’t be left that way', () => {
  const { dispatch } = startCore();
  const actions: unknown[] = [];
  const press = () => dispatch(pressBack());
  expect(press()).toBe(true);

  const older = setOnBackGesture(() => void actions.push('older'));
  const newer = setOnBackGesture(() => actions.push('newer') > 0);
  expect(press()).toBe(true);
  expect(actions).toEqual(['newer']);
  newer.remove();
  dispatch(goto('Home'));
  expect(press()).toBe(false);
  expect(actions).toEqual(['newer', 'older']);
  older.remove();
});
