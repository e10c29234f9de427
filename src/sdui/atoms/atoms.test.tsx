/*
 * Renders atoms through ServerAtomRenderer with loosely typed data and checks three things: that
 * bad atoms leave the others alone, that sections open and close, and that presses hand over the
 * right action. Error reporting and the action hook are mocked for the whole file.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { throwErrorSafe } from '../../core/reporting/errors';
import { render } from '../../design/testing/render';
import { useHandleUiAction } from '../uiAction/uiAction';
import { ServerAtomRenderer } from './ServerAtomRenderer';
import type { Atoms } from './types';

// Jest hoists these mocks above the imports, so the atoms get the mocked hook. Until a test sets a
// return value, it gives undefined, which does no harm as long as nothing is pressed.
jest.mock('../uiAction/uiAction', () => ({ useHandleUiAction: jest.fn() }));
// The real module is kept underneath because the error messages compared below come from the real
// UnreachableCaseError.
jest.mock('../../core/reporting/errors', () => ({
  ...jest.requireActual('../../core/reporting/errors'),
  throwErrorSafe: jest.fn(),
  reportError: jest.fn(async () => {}),
}));

const draw = (...atoms: unknown[]) => render(<ServerAtomRenderer atoms={atoms as Atoms} />);
const text = (value: string, props: object = {}) => ({ __typename: 'AtomText', text: value, ...props });

test('a malformed or unknown atom does not affect the others', async () => {
  // React logs errors thrown while rendering, and the number 5 given as sections throws, since it
  // has no map method.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await draw(
    null,
    {},
    { __typename: 'constructor' },
    { __typename: 'AtomSection__ExpandableIconRows', sections: 5 },
    { __typename: 'AtomRow', atoms: [{ __typename: 'AtomRow_TileRow' }, { __typename: 'AtomTile' }, text('Nested')] },
    text('Odd', { variant: 'H9' }),
  );
  expect(screen.getByText('Nested')).toBeOnTheScreen();
  expect(screen.getByText('Odd')).toBeOnTheScreen();
  // Compared as a set because a repeated render may report the same error again. The null and the
  // empty atom are not expected here.
  const reported = jest.mocked(throwErrorSafe).mock.calls.map(([error]) => (error as Error).message);
  expect(new Set(reported)).toEqual(
    new Set(['Reached case that should be unreachable: constructor', 'Reached case that should be unreachable: H9']),
  );
});

test('a section expands and collapses, with the service’s labels', async () => {
  const section = {
    __typename: 'AtomSection__Expandable',
    preExpandedNodes: [text('Always')],
    postExpandedNodes: [text('On demand')],
    startOffExpanded: true,
    expandButtonLabel: 'More',
  };
  // Starts open with no collapse label, so the default 'View Less' appears first, and the
  // service's own 'More' after the press.
  await draw(section);
  expect(screen.getByText('On demand')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('View Less'));
  expect(screen.queryByText('On demand')).toBeNull();
  expect(screen.getByText('Always')).toBeOnTheScreen();
  expect(screen.getByText('More')).toBeOnTheScreen();
});

test('buttons and rows run their actions', async () => {
  const handle = jest.fn();
  jest.mocked(useHandleUiAction).mockReturnValue(handle);
  const action = { __typename: 'DoNothingUiAction' };
  await draw(
    { __typename: 'AtomCTA', labeledAction: { text: 'Go', action } },
    { __typename: 'AtomCTA', labeledAction: { text: 'Nowhere', action: null } },
    { __typename: 'AtomRow_PressableIconRow', atomText: text('Row'), action },
  );
  // A button without an action is left out altogether, not drawn as disabled.
  expect(screen.queryByText('Nowhere')).toBeNull();
  await userEvent.press(screen.getByText('Go'));
  await userEvent.press(screen.getByText('Row'));
  expect(handle.mock.calls).toEqual([[action], [action]]);
});
