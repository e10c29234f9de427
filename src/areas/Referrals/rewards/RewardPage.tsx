import type { ComponentProps, ReactNode } from 'react';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useGoBack } from '../../../navigation/hooks';
import { RewardPicture } from './RewardPicture';

type RewardPageProps = ComponentProps<typeof RewardPicture> & {
  /** Name of the page in session recordings. */
  name: string;
  heading: string;
  children?: ReactNode;
  Footer?: ReactNode;
};

/** Page with a picture, a heading and usually one button. */
export const RewardPage = ({ name, picture, heading, children, Footer }: RewardPageProps) => {
  const goBack = useGoBack();
  return (
    <FullStoryView name={name} trackRendered fillParent>
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <AppBar.CloseRow onClosePress={goBack} />
        </TemplateElements.Header>
        <TemplateElements.Body>
          <RewardPicture picture={picture} />
          <Spacer.V spacing={8} />
          <VelorText.Heading2>{heading}</VelorText.Heading2>
          <Spacer.V spacing={4} />
          {children}
          <Spacer.V spacing={6} />
        </TemplateElements.Body>
        {Footer}
      </Templates.Basic>
    </FullStoryView>
  );
};
