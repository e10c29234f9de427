import { Children, type ReactNode } from 'react';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { getButtonStatus } from '../../../design/widgets/simple-page/PageButton';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';

type TextPageProps = {
  title: string;
  subtitle?: string;
  preventBack?: boolean;
  /** Each child becomes a paragraph. */
  children: ReactNode;
  button?: { text: string; isBusy?: boolean; onPress: () => void };
};

/** Page with paragraphs and a button. */
export const TextPage = ({ title, subtitle, preventBack, children, button }: TextPageProps) => (
  <SimplePage
    title={title}
    subtitle={subtitle}
    preventBack={preventBack}
    Body={Children.map(children, (paragraph) => (
      <>
        <VelorText.BodyOne color="text.secondary">{paragraph}</VelorText.BodyOne>
        <Spacer.V spacing={5} />
      </>
    ))}
    button={
      button && { text: button.text, status: getButtonStatus(button.isBusy ?? false, true), onPress: button.onPress }
    }
  />
);
