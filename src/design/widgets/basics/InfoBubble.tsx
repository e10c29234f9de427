import { type ComponentProps, type ReactNode, useCallback, useState } from 'react';
import { View } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { type HitSlop, PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import type { LegacyColor } from '../../foundations/theme/legacyColors';
import { CTAText } from '../buttons/older/TextButtons';
import { Drawer } from '../drawer/Drawer';
import { useSheetTitleId } from '../modals/sheetTitle';

export type InfoBubbleProps = {
  /** Content of the drawer. */
  children?: ReactNode;
  /** Opens the drawer instead of an icon. */
  text?: string;
  CTA?: boolean;
  shortDrawer?: boolean;
  hitSlop?: HitSlop;
  velorColor?: LegacyColor;
  width?: number;
  height?: number;
  drawerProps?: Partial<ComponentProps<typeof Drawer>>;
};

type TriggerProps = Pick<InfoBubbleProps, 'text' | 'CTA' | 'hitSlop' | 'velorColor' | 'width' | 'height'> & {
  onPress: () => void;
};

const Trigger = ({ text, CTA, hitSlop = 50, velorColor = 'text.primary', onPress, ...size }: TriggerProps) => {
  const fill = useColorSetting_DEPRECATED(velorColor);
  if (!text) return <VelorIcon.InformationCircle {...size} fill={fill} hitSlop={hitSlop} onPress={onPress} />;
  if (CTA) return <CTAText text={text} onPress={onPress} />;
  return (
    <PressableOpacityV2 onPress={onPress} hitSlop={hitSlop}>
      <VelorText.Caption>
        <VelorUnderline>{text}</VelorUnderline>
      </VelorText.Caption>
    </PressableOpacityV2>
  );
};

const Bubble = ({ children, shortDrawer = false, drawerProps, ...trigger }: InfoBubbleProps) => {
  const [show, setShow] = useState(false);
  const open = useCallback(() => setShow(true), []);
  const close = useCallback(() => setShow(false), []);
  const Sheet = shortDrawer ? Drawer.Short : Drawer;
  return (
    <>
      <Trigger {...trigger} onPress={open} />
      <Sheet show={show} onDismiss={close} label={trigger.text ?? 'More information'} {...drawerProps}>
        {children}
      </Sheet>
    </>
  );
};

const InfoHeader = ({ text }: { text: string }) => (
  <View style={{ minHeight: 48 }}>
    <Spacer.V spacing={2} />
    <VelorText.SubtitleOne nativeID={useSheetTitleId()}>{text}</VelorText.SubtitleOne>
    <Spacer.V spacing={2} />
  </View>
);

const InfoText = ({ text }: { text: string }) => (
  <>
    <VelorText.BodyOne color="text.secondary">{text}</VelorText.BodyOne>
    <Spacer.V spacing={4} />
  </>
);

const CTABubble = (props: InfoBubbleProps & { text: string }) => <Bubble {...props} CTA />;

/** An "i" icon or a text that opens a drawer with an explanation. */
export const InfoBubble = Object.assign(Bubble, { Header: InfoHeader, Text: InfoText, CTA: CTABubble });
