import { afterTransitions, beginTransition } from './afterTransitions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a task waits for all open transitions and runs once', () => {
  const task = jest.fn();
  const endFirst = beginTransition();
  const endSecond = beginTransition();
  afterTransitions(task);
  endFirst();
  jest.advanceTimersByTime(100);
  expect(task).not.toHaveBeenCalled();
  endSecond();
  endSecond();
  expect(task).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(task).toHaveBeenCalledTimes(1);
});

test('a task without transitions runs after the current code, unless it is cancelled', () => {
  const kept = jest.fn();
  const dropped = jest.fn();
  afterTransitions(kept);
  afterTransitions(dropped)();
  expect(kept).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(kept).toHaveBeenCalledTimes(1);
  expect(dropped).not.toHaveBeenCalled();
});

test('a transition that never reports its end does not block tasks for ever', () => {
  const task = jest.fn();
  beginTransition();
  afterTransitions(task);
  jest.advanceTimersByTime(5000);
  expect(task).toHaveBeenCalledTimes(1);
});
