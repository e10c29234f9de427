import type { ComponentType } from 'react';

import type { Properties } from '../../core/analytics/AnalyticsClient';
import { port } from '../../core/port';
import { slot } from '../../core/slot';
import type { AtomOf } from './types';

// What pages of atoms hold of the areas above. `app/` fills it.

type PlayButton = ComponentType<{ onPress: () => void }>;

/** A player with its own controls. */
export const ControlledVideo = slot<{
  videoUrl: string;
  autoPlay?: boolean;
  clickAnywhereToPlayPause?: boolean;
  /** Shown until the video is first played. */
  initialPlayButton?: PlayButton;
}>('ControlledVideo');

export const PlayButtonChip = slot<{ onPress: () => void; mediaButtonLabel: string; onTapTrack?: () => void }>(
  'PlayButtonChip',
);

/** What an investor should know of the strategies that a text is about. */
export const StrategySummaries =
  slot<Pick<AtomOf<'Atom_Module_ContentStrategySummaries'>, 'strategySummaries'>>('StrategySummaries');

/** Tells of a tap on a part of the content that is open. What the caller adds wins over what the content tells. */
export const useContentInteractionContextTrackTap = port<() => (componentId: string, properties?: Properties) => void>(
  'useContentInteractionContextTrackTap',
);
