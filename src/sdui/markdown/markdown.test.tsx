import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Image } from 'react-native';

import { openLink } from '../../design/ports';
import { ContentImage } from '../../design/server/ContentImage';
import { render } from '../../design/testing/render';
import { useHandleUiAction } from '../uiAction/uiAction';
import { Markdown } from './Markdown';
import { MarkdownNode } from './MarkdownNode';

jest.mock('../../design/server/ContentImage', () => ({ ContentImage: jest.fn(() => null) }));
jest.mock('../uiAction/uiAction', () => ({ useHandleUiAction: jest.fn() }));

const press = async (...names: string[]) => {
  for (const name of names) await userEvent.press(screen.getByText(name));
};

test('only the first placeholder of a key is replaced, with its exact value', async () => {
  const text = '\n{{amount}} of {{amount}}, {{1}}, {{ 1 }}\n';
  await render(<Markdown textVariables={{ amount: '$&5', 1: 2 }}>{text}</Markdown>);
  expect(screen.getByText('$&5 of {{amount}}, 2, {{ 1 }}')).toBeOnTheScreen();
});

test('every link is passed unchanged to the app', async () => {
  const open = jest.fn(() => ({ type: 'open' }));
  await render(<Markdown>{'[Fees](https://a.b/c?d=é) [Run](javascript:alert(1)) **[Write](mailto:a@b.c)**'}</Markdown>);
  openLink.fill(open);
  await press('Fees', 'Run', 'Write');
  expect(open.mock.calls).toEqual([['https://a.b/c?d=é'], ['javascript:alert(1)'], ['mailto:a@b.c']]);
});

test('a link only runs the action that was sent with the text under its key', async () => {
  const handle = jest.fn();
  jest.mocked(useHandleUiAction).mockReturnValue(handle);
  const action = { __typename: 'DoNothingUiAction' } as const;
  const text =
    '[Own](uiaction://my%20Key) [Inherited](uiaction://constructor) [Broken](uiaction://%) [Web](https://a.b)';
  await render(<MarkdownNode actions={{ 'my Key': action }}>{text}</MarkdownNode>);
  await press('Own', 'Inherited', 'Broken', 'Web');
  const link = { __typename: 'NavigateToExternalLinkUiAction', uri: 'https://a.b' };
  expect(handle.mock.calls).toEqual([[action], [undefined], [undefined], [link]]);
});

test('images are as wide as the text, even if their size is unknown', async () => {
  const sizes: Record<string, [number, number]> = { a: [100, 200], b: [0, 0] };
  jest.spyOn(Image, 'getSize').mockImplementation((src, onSize, onFailure) => {
    const size = sizes[src];
    if (size) onSize?.(...size);
    else onFailure?.(new Error('unreachable'));
  });
  await render(<Markdown>{'Before ![](a) after\n\n![](b)\n\n- In a list ![](c)'}</Markdown>);
  const [frame] = screen.container.queryAll(({ props }) => Boolean(props.onLayout));
  await fireEvent(frame!, 'layout', { nativeEvent: { layout: { width: 300 } } });
  const drawn = jest.mocked(ContentImage).mock.calls.map(([{ source, style }]) => ({ source, style }));
  const styleOf = (aspectRatio: number) => ({ width: 300, maxWidth: '100%', aspectRatio });
  expect(drawn.slice(-3)).toEqual([
    { source: { uri: 'a' }, style: styleOf(0.5) },
    { source: { uri: 'b' }, style: styleOf(4 / 3) },
    { source: { uri: 'c' }, style: styleOf(4 / 3) },
  ]);
  expect(screen.getByText(/Before/)).toBeOnTheScreen();
  expect(screen.getByText(/after/)).toBeOnTheScreen();
  expect(screen.getByText(/In a list/)).toBeOnTheScreen();
});

test('content that fails to render is replaced by a message', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Broken = () => {
    throw new Error('broken');
  };
  await render(
    <Markdown>
      <Broken />
    </Markdown>,
  );
  expect(screen.getByText('Error occurred while reading content.')).toBeOnTheScreen();
});

test('a numbered list starts at the given number', async () => {
  await render(<Markdown>{'11. Fees\n12. Taxes'}</Markdown>);
  expect(screen.getByText('11.')).toBeOnTheScreen();
  expect(screen.getByText('12.')).toBeOnTheScreen();
});
