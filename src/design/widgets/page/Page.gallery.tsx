import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { AppBar } from '../app-bar/AppBar';
import { VelorPadded } from '../basics/VelorPadded';
import { Button } from '../buttons/Button';
import { FloatingFooter } from './FloatingFooter';
import { NavHeader } from './NavHeader';
import { PageContainer } from './PageContainer';
import { PageHeader } from './PageHeader';
import { TemplateElements, Templates } from './templates';

const Screen = ({ children }: PropsWithChildren) => <View style={{ height: 800, margin: -20 }}>{children}</View>;
const text = <VelorText.BodyOne>What the page is about.</VelorText.BodyOne>;

const Basic = () => (
  <Screen>
    <PageContainer name="Example">
      <Templates.Basic>
        <TemplateElements.Header appBarTitle="Statements" appBarBackRowCTA={<AppBar.NeedHelpElement />} />
        <TemplateElements.Body>{text}</TemplateElements.Body>
        <TemplateElements.Footer variant="bordered">
          <Button>Continue</Button>
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  </Screen>
);

const ImageBackground = () => (
  <Screen>
    <Templates.ImageBackground>
      <TemplateElements.SplashBody>{text}</TemplateElements.SplashBody>
    </Templates.ImageBackground>
  </Screen>
);

const Frames = () => (
  <View style={{ height: 400, margin: -20 }}>
    <VelorPadded horizontalOnly>
      <NavHeader
        HeaderTitle={<VelorText.SubtitleOne>Video</VelorText.SubtitleOne>}
        HeaderRight={<NavHeader.CloseButton />}
      />
      <PageHeader>{text}</PageHeader>
    </VelorPadded>
    <FloatingFooter>
      <Button>Start</Button>
    </FloatingFooter>
  </View>
);

export const examples = { Basic, ImageBackground, Frames };
