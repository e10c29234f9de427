import { fireEvent, screen, userEvent } from '@testing-library/react-native';

import { analyticsClient } from '../../../core/analytics/testServices';
import { renderPage } from '../../../sdui/testing/renderPage';
import DynamicOverflowTextBox from './DynamicOverflowTextBox';
import { UiStrategySectionLinkList } from './textSections';
import { UiStrategySectionDescription } from './UiStrategySectionDescription';

test('a long text collapses to its first lines, a short one does not', async () => {
  await renderPage(<DynamicOverflowTextBox body="About this strategy" maxLines={3} />);
  const text = screen.getByText('About this strategy');
  const layOut = (lines: number) => fireEvent(text, 'textLayout', { nativeEvent: { lines: Array(lines).fill({}) } });
  await layOut(3);
  expect(screen.queryByText('Show more')).toBeNull();
  await layOut(4);
  expect(screen.getByText('About this strategy')).toHaveProp('numberOfLines', 3);
  await userEvent.press(screen.getByText('Show more'));
  expect(screen.getByText('About this strategy')).not.toHaveProp('numberOfLines', 3);
  expect(screen.getByText('Show less')).toBeOnTheScreen();
});

test('a pressed link is tracked by its id, and a key fact opens its explanation if it has one', async () => {
  const links = [
    { __typename: 'UiStrategySectionLink' as const, title: 'Its reports', trackingId: 'reports', action: null },
  ];
  const detail = { name: 'Fee', value: '1 %', uiAction: null };
  const moreInfoCta = { title: 'What it costs', text: 'One percent a year.', disclosureAction: null };
  await renderPage(
    <>
      <UiStrategySectionLinkList section={{ sectionId: 's1', heading: null, links } as never} />
      <UiStrategySectionDescription
        section={
          {
            details: [
              { ...detail, moreInfoCta },
              { ...detail, name: 'Since', moreInfoCta: null },
            ],
          } as never
        }
      />
    </>,
  );
  await userEvent.press(screen.getByText('Its reports'));
  expect(analyticsClient.track.mock.calls.find(([name]) => name === 'link_list_item--tap')?.[1]).toMatchObject({
    componentId: 'reports',
    parentComponentId: 's1',
  });
  await userEvent.press(screen.getByText('Since'));
  expect(screen.queryByText('One percent a year.')).toBeNull();
  await userEvent.press(screen.getByText('Fee'));
  expect(await screen.findByText('One percent a year.')).toBeOnTheScreen();
});
