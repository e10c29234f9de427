/*
 * Checks the tab state hook by rendering it with one set of tabs and rerendering it with others.
 * The tests compare the key of the selected tab, not its index, together with the target section.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useTabState } from './useTabState';

/**
 * Each character becomes a tab, and each call builds new arrays, so equal tabs are never the same
 * objects.
 */
const createTabs = (keys: string, index = 0, targetSectionId?: string) => ({
  routes: keys.split('').map((key) => ({ key, title: key })),
  index,
  targetSectionId,
});

const open = async (...first: Parameters<typeof createTabs>) => {
  const { result, rerender } = await renderHook(useTabState, { initialProps: createTabs(...first) });
  const shown = () => {
    const { routes, index, targetSectionId } = result.current.tabState;
    return [routes[index]?.key, targetSectionId];
  };
  const choose = (index: number, section?: string) => act(() => result.current.setTabIndex(index, section));
  return { result, shown, choose, update: (...next: Parameters<typeof createTabs>) => rerender(createTabs(...next)) };
};

// C moves from index 2 to 0 in "CAB" and stays selected. "AB" has no C, so the first tab takes
// over.
test('the selected tab stays selected when other tabs are added, removed or reordered', async () => {
  const { result, shown, choose, update } = await open('ABC');
  await choose(2, 'top');
  await update('CAB');
  expect(shown()).toEqual(['C', 'top']);
  // Equal tabs in a new array must not replace the state object.
  const before = result.current.tabState;
  await update('CAB');
  expect(result.current.tabState).toBe(before);
  await update('AB');
  expect(shown()).toEqual(['A', 'top']);
});

test('the tab of the route is selected until the investor selects another, and again when the route changes', async () => {
  const { shown, choose, update } = await open('ABC', 1, 'top');
  expect(shown()).toEqual(['B', 'top']);
  await choose(0);
  expect(shown()).toEqual(['A', undefined]);
  await update('ABC', 2, 'end');
  expect(shown()).toEqual(['C', 'end']);
  await choose(0);
  // The requested tab has another index now: it is shown again.
  await update('CAB', 0, 'end');
  // The section is undefined because "end" had been requested before; only the index is new.
  expect(shown()).toEqual(['C', undefined]);
});
