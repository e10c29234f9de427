import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { render } from '../../testing/render';
import type { Look } from '../../testing/Surroundings';
import { VelorText } from './Text';

type Props = ComponentProps<typeof VelorText.SubtitleTwo>;

test.each<[string, Props, Look, object]>([
  ['its own colour', {}, {}, { color: '#202124' }],
  ['a legacy colour', { velorColor_DEPRECATED_PREFER_color: 'errorMsg' }, {}, { color: 'rgb(229, 57, 53)' }],
  [
    'a token, which overrides a legacy colour',
    { velorColor_DEPRECATED_PREFER_color: 'errorMsg', color: 'text.secondary' },
    { mode: 'dark' },
    { color: '#9D9EA2' },
  ],
  [
    '`overrideColor`, which overrides all others',
    { overrideColor: '#5E8BFF', color: 'text.secondary', style: { color: 'red' } },
    {},
    { color: '#5E8BFF' },
  ],
  ['the other look', {}, { look: 'fendo' }, { color: '#282C32', fontFamily: 'SFProDisplay-Semibold', fontSize: 14 }],
])('text is rendered with %s', async (_, props, look, style) => {
  await render(<VelorText.SubtitleTwo {...props}>Total</VelorText.SubtitleTwo>, look);
  expect(screen.getByText('Total')).toHaveStyle(style);
});

test('button text is centred only on request', async () => {
  await render(
    <>
      <VelorText.Button>Close</VelorText.Button>
      <VelorText.Button centered>Continue</VelorText.Button>
    </>,
  );
  expect(screen.getByText('Close')).not.toHaveStyle({ textAlign: 'center' });
  expect(screen.getByText('Continue')).toHaveStyle({ textAlign: 'center' });
});
