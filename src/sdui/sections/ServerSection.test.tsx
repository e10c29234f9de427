/*
 * Checks that one broken section stays contained. A registry with a single kind renders null or
 * valid `names` through `ServerSection`, above a text that has to stay visible.
 */
import { screen } from '@testing-library/react-native';

import { VelorText } from '../../design/foundations/text/Text';
import { render } from '../../design/testing/render';
import { type SectionRegistry, ServerSection } from './ServerSection';

jest.mock('../../core/reporting/errors', () => ({
  ...jest.requireActual('../../core/reporting/errors'),
  reportError: jest.fn(async () => {}),
}));

type Section = { __typename: 'Names'; names: string[] | null };

const registry: SectionRegistry<Section, { title: string }> = {
  // The `!` hides null from the compiler, so `join` on null throws during rendering, which is the
  // failure that the test needs.
  Names: ({ section, title }) => <VelorText.BodyOne>{`${title}: ${section.names!.join(', ')}`}</VelorText.BodyOne>,
};

const draw = (section: Section) => (
  <>
    <ServerSection section={section} registry={registry} feature="test" shared={{ title: 'Names' }} />
    <VelorText.BodyOne>Below</VelorText.BodyOne>
  </>
);

test('a section that fails to render does not affect its neighbours, and returns with valid data', async () => {
  // React logs errors caught by a boundary to the console; this keeps the test output quiet.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { rerender } = await render(draw({ __typename: 'Names', names: null }));
  expect(screen.queryByText(/Names/)).toBeNull();
  expect(screen.getByText('Below')).toBeOnTheScreen();
  // The same boundary gets a new `section` as its source and has to show its child again.
  await rerender(draw({ __typename: 'Names', names: ['Ada', 'Ben'] }));
  expect(screen.getByText('Names: Ada, Ben')).toBeOnTheScreen();
});
