/*
 * App bar rows that start with a back button. `BackRow` leaves the press to its caller, while the
 * others share `ConnectedBackButton`, which gets its handler from `connectBack` and so needs no
 * props from the row. Whatever goes on the right is handed in as an element, except in the row for
 * media, which builds its own share button.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { connectBack } from '../../../core/navigation/connectBack';
import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { Row } from '../../foundations/layout/Layout';
import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { VelorText } from '../../foundations/text/Text';
import { BackButton } from '../buttons/BackButton';
import { AppBarRow } from './AppBarRow';

type BackProps = { onBack: () => void; onBackPress: () => void };

/**
 * Created once at module level. Calling `connectBack` during a render would make a new component
 * type each time, and React would then remount the button.
 */
const ConnectedBackButton = connectBack(({ onBackPress }: BackProps) => <BackButton onPress={onBackPress} />);

type BackRowProps = { onBackPress: () => void; CTA?: ReactNode; backgroundColor?: string };

export const BackRow = ({ onBackPress, CTA, backgroundColor }: BackRowProps) => (
  <AppBarRow backgroundColor={backgroundColor}>
    <BackButton onPress={onBackPress} />
    {CTA}
  </AppBarRow>
);

export const ConnectedBackRow = ({ CTA, backgroundColor }: Omit<BackRowProps, 'onBackPress'>) => (
  <AppBarRow backgroundColor={backgroundColor}>
    <ConnectedBackButton />
    {CTA}
  </AppBarRow>
);

export const ConnectedBackRowScroll = ({ backgroundColor }: { backgroundColor?: string }) => (
  <ConnectedBackRow backgroundColor={backgroundColor} />
);

type CompactRowProps = { title?: ReactNode; CTA?: ReactNode; variant?: 'default' | 'light' };

/**
 * Builds a compact row for one title style. Call it at module level, as below, so that the
 * component type stays the same between renders.
 */
const compactRow = (Title: typeof VelorText.Heading2) =>
  function Compact({ title, CTA, variant = 'default' }: CompactRowProps) {
    // React Native views don't shrink by default. Both the inner row and the view around the title
    // need `flexShrink`, otherwise a long title would push the CTA out of the row instead of
    // wrapping.
    return (
      <AppBarRow>
        <Row style={{ flexShrink: 1, marginRight: 12 }}>
          <ConnectedBackButton />
          <View style={{ flexShrink: 1 }}>
            <Title color={variant === 'light' ? 'text.onPrimary' : 'text.primary'}>{title}</Title>
          </View>
        </Row>
        {CTA}
      </AppBarRow>
    );
  };

export const CompactRow = compactRow(VelorText.Heading2);
export const CompactTitleBackRow = compactRow(VelorText.BodyOne);

/**
 * `preventShare` removes the share button altogether. Leaving out `onShare` doesn't: the button
 * then stays and a press does nothing.
 */
type ContentRowProps = { onShare?: () => void; preventShare?: boolean };

/** For use on top of images and videos. */
export const ContentRow = ({ onShare, preventShare = false }: ContentRowProps) => (
  <AppBarRow>
    <ConnectedBackButton />
    {!preventShare && (
      <PressableOpacityV2 aria-label="Share" onPress={onShare}>
        <VelorIcon.ShareBoxUp width={24} height={24} fill="white" />
      </PressableOpacityV2>
    )}
  </AppBarRow>
);
