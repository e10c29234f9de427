import type { ReactElement, ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { ContentImage } from '../../design/server/ContentImage';
import { Message } from './Message';

const Header = VelorText.Heading3;

type Heading = { header: string | ReactElement };

const HeaderOf = ({ header }: Heading) => (typeof header === 'string' ? <Header>{header}</Header> : header);

/** Full-page message with a title. */
export const Splash = Object.assign(
  ({ header, title, body }: Heading & { title: string; body: ReactNode }) => (
    <View>
      <HeaderOf header={header} />
      <Spacer.V spacing={16} />
      <Message header={title} body={body} />
    </View>
  ),
  { Header },
);

const Picture = ({ uri }: { uri: string }) => (
  <>
    <ContentImage source={{ uri }} resizeMode="contain" style={{ height: useWindowDimensions().height * 0.4 }} />
    <Spacer.V spacing={16} />
  </>
);

/** Full-page message with an image. */
export const NewSplash = Object.assign(
  ({ header, body, image }: Heading & { body: ReactNode; image?: string }) => (
    <View style={{ width: '100%' }}>
      {image && <Picture uri={image} />}
      <HeaderOf header={header} />
      <Spacer.V spacing={16} />
      <Message body={body} />
      <Spacer.V spacing={16} />
    </View>
  ),
  { Header },
);
