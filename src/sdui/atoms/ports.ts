import type { ComponentType } from 'react';

import type { Properties } from '../../core/analytics/AnalyticsClient';
import { port } from '../../core/port';
import { slot } from '../../core/slot';
import type { AtomOf } from './types';

// Components that atoms need from the areas above. `app/` fills them.

type PlayButton = ComponentType<{ onPress: () => void }>;

/** Video player with its own controls. */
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

/** Summaries of the strategies that an article is about. */
export const StrategySummaries =
  slot<Pick<AtomOf<'Atom_Module_ContentStrategySummaries'>, 'strategySummaries'>>('StrategySummaries');

/** Returns a function that reports a tap on the open content. The caller's properties override those of the content. */
export const useContentInteractionContextTrackTap = port<() => (componentId: string, properties?: Properties) => void>(
  'useContentInteractionContextTrackTap',
);
