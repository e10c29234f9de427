import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Row } from '../../foundations/layout/Layout';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import { VelorPadded } from '../basics/VelorPadded';
import { Drawer } from '../drawer/Drawer';
import { PageButton, type PageButtonSpec } from './PageButton';

type FooterLink = { text: string; color?: string; onPress: () => void };
type FooterInfo = { text: string; color?: string; Info: ReactNode };

export type PageFooterProps = {
  Footer?: ReactNode;
  footerHasTopBorder?: boolean;
  footerText?: string;
  button?: PageButtonSpec;
  footerLink?: FooterLink;
  /** A link that opens a drawer. */
  footerInfo?: FooterInfo;
  footerButton?: PageButtonSpec;
};

export const PageFooter = ({
  Footer,
  footerHasTopBorder = false,
  footerText,
  button,
  footerLink,
  footerInfo,
  footerButton,
}: PageFooterProps) => {
  const borderColor = useColorSetting_DEPRECATED('black-10p-opacity-dark50');
  return (
    <View style={{ borderTopWidth: footerHasTopBorder ? 1 : 0, borderColor }}>
      {Footer}
      {Boolean(button || footerInfo || footerLink || footerText) && (
        <VelorPadded flex={0} horizontalOnly>
          {Boolean(footerText) && <VelorText.Caption centered>{footerText}</VelorText.Caption>}
          <Spacer.V spacing={3} />
          {button && <PageButton {...button} />}
          {button && footerLink && <Spacer.V spacing={3} />}
          <Spacer.V spacing={footerInfo || footerLink || footerButton ? 3 : 4} />
          <BelowButton footerInfo={footerInfo} footerLink={footerLink} footerButton={footerButton} />
        </VelorPadded>
      )}
    </View>
  );
};

/** Shows only one element: the info link, or else the link, or else the second button. */
const BelowButton = ({
  footerInfo,
  footerLink,
  footerButton,
}: Pick<PageFooterProps, 'footerInfo' | 'footerLink' | 'footerButton'>) => {
  if (footerInfo) return <SimplePageInfo {...footerInfo} />;
  if (footerLink) return <SimplePageFooterLink {...footerLink} />;
  return (
    footerButton && (
      <>
        <PageButton {...footerButton} />
        <Spacer.V spacing={4} />
      </>
    )
  );
};

const SimplePageFooterLink = ({ text, color, onPress }: FooterLink) => (
  <>
    <Row.JustifyCenter>
      <VelorText.Caption overrideColor={color} onPress={onPress} hitSlop={10}>
        <VelorUnderline>{text}</VelorUnderline>
      </VelorText.Caption>
    </Row.JustifyCenter>
    <Spacer.V spacing={4} />
  </>
);

const SimplePageInfo = ({ text, color, Info }: FooterInfo) => {
  const { isOpen, toggle } = Drawer.useToggle();
  return (
    <>
      <SimplePageFooterLink text={text} color={color} onPress={toggle} />
      <Drawer show={isOpen} onDismiss={toggle} label={text}>
        {Info}
      </Drawer>
    </>
  );
};
