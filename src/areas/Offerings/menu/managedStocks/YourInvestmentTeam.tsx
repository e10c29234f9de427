/*
 * Shows the team as a carousel of round portraits, with the name, title and biography of the
 * selected person below. The carousel reports an index through onNearest, which becomes the
 * selected index; that index picks the member for Details and the portrait with full opacity. Size
 * and shift follow the animated distance instead and need no state.
 */
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { ContentImage } from '../../../../design/server/ContentImage';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { type Distance, SnapCarousel } from '../../../../design/widgets/carousel/SnapCarousel';
import type { ManagedStocksOfferingScreen_GetManagedStocksOfferingScreenDataResponseFragmentFragment } from '../../../../graphql/generated/typed/graphql';

type Section = NonNullable<
  ManagedStocksOfferingScreen_GetManagedStocksOfferingScreenDataResponseFragmentFragment['yourInvestmentTeamSection']
>;
type Member = NonNullable<Section['teamMembers']>[number];

const HEADSHOT_SIZE = 110;
const INITIAL_INDEX = 2;

/** Portraits shrink and move closer together with their distance from the middle. */
const getTransform = (distance: Distance) => [
  {
    translateX: distance.interpolate({
      inputRange: [-2, -1.5, -1, 0, 1, 1.5, 2],
      outputRange: [20, 16, 0, 0, 0, -16, -20],
    }),
  },
  { scale: distance.interpolate({ inputRange: [-1, -0.5, 0, 0.5, 1], outputRange: [0.6, 0.65, 1, 0.65, 0.6] }) },
];

type HeadshotProps = { member: Member; distance: Distance; isSelected: boolean };

/**
 * A component of its own because useColor is a hook and renderItem is a plain callback. Half a
 * step from the middle the portrait of 110 shrinks to 71.5, a full step away to 66. Without a
 * headshot the accent colour fills the circle.
 */
const Headshot = ({ member, distance, isSelected }: HeadshotProps) => (
  <Animated.View
    style={[
      styles.headshot,
      { backgroundColor: useColor('surface.accent'), opacity: isSelected ? 1 : 0.5, transform: getTransform(distance) },
    ]}
  >
    {member.headshot ? <ContentImage source={{ uri: member.headshot }} style={StyleSheet.absoluteFill} /> : null}
  </Animated.View>
);

/**
 * A missing first or last name leaves no stray space.
 */
const Details = ({ member: { firstName, lastName, title, biography } }: { member: Member }) => (
  <VelorPadded horizontalOnly useFlex={false}>
    <Spacer.V spacing={2} />
    <VelorText.SubtitleTwo centered style={styles.name}>
      {[firstName, lastName].filter(Boolean).join(' ')}
    </VelorText.SubtitleTwo>
    <Spacer.V spacing={1} />
    <VelorText.BodyOne centered>{title}</VelorText.BodyOne>
    <Spacer.V spacing={4} />
    <VelorText.BodyTwo centered color="text.secondary" style={styles.biography}>
      {biography}
    </VelorText.BodyTwo>
  </VelorPadded>
);

/** Carousel of the investment team. */
export const YourInvestmentTeam = ({ section }: { section: Section }) => {
  // The hook renders again when the window changes size, so the slider's width follows a rotation.
  const { width } = useWindowDimensions();
  const members = section.teamMembers ?? [];
  // Clamped to the list: six members start at 2, two at 1, and an empty list at 0 instead of -1.
  const initialIndex = Math.max(Math.min(INITIAL_INDEX, members.length - 1), 0);
  // The initial index counts on the first render only; after that the carousel sets it.
  const [selected, setSelected] = useState(initialIndex);
  // Undefined for an empty list, or if a later list is too short for the selected index; Details
  // is then left out.
  const member = members[selected];
  return (
    <>
      <VelorText.Heading2 centered>Your Investment Team</VelorText.Heading2>
      <Spacer.V spacing={7} />
      <SnapCarousel
        data={members}
        sliderWidth={width}
        itemWidth={HEADSHOT_SIZE}
        itemHeight={HEADSHOT_SIZE}
        firstItem={initialIndex}
        takesFocus
        onNearest={setSelected}
        renderItem={({ item, index, distance }) => (
          <Headshot member={item} distance={distance} isSelected={index === selected} />
        )}
      />
      <Spacer.V spacing={4} />
      {member && <Details member={member} />}
    </>
  );
};

const styles = StyleSheet.create({
  headshot: { width: HEADSHOT_SIZE, height: HEADSHOT_SIZE, borderRadius: HEADSHOT_SIZE / 2, overflow: 'hidden' },
  name: { fontSize: 16 },
  // Room for three lines, so that the page does not move when the person changes.
  biography: { lineHeight: 21, minHeight: 63 },
});
