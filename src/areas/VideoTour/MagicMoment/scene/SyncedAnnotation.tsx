/*
 * Picks the text for the current playback position, starting from 0 percent. The stream is read in
 * this small component, so a new percentage renders the text and not the whole scene.
 */
import type { Observable } from 'rxjs';

import { VelorText } from '../../../../design/foundations/text/Text';
import { useStream } from '../../shared/streams/useStream';
import { getCurrentAnnotation } from './getCurrentAnnotation';

type SyncedAnnotationProps = { percentWatched$: Observable<number>; annotations: string[] };

/** Short text that matches the current part of the video. */
export const SyncedAnnotation = ({ percentWatched$, annotations }: SyncedAnnotationProps) => (
  <VelorText.BodyOne numberOfLines={2}>
    {getCurrentAnnotation(annotations, useStream(percentWatched$, 0, 'annotation'))}
  </VelorText.BodyOne>
);
