/*
 * Connects the names of server atoms with the components that draw them, in the form that the
 * renderer of server sections takes. A shorthand entry means that atom and component share a name;
 * the other entries map a longer atom name to a component named differently.
 */
import type { SectionRegistry } from '../sections/ServerSection';
import { AtomImage } from './AtomImage';
import { AtomText } from './AtomText';
import { AtomVideo } from './AtomVideo';
import { AtomBreakline, AtomCTA, AtomSpacer, PressableIconRow } from './basicAtoms';
import { AtomCaptionedSlideshow, AtomContentCards, AtomSlideshow } from './carousels';
import { AtomRow, AtomTile, AtomTileRow } from './containers';
import { AtomExpandable, AtomExpandableIconRows } from './expandables';
import { StrategySummaries } from './ports';
import type { Atom, WithAtoms } from './types';

export const atomRegistry: SectionRegistry<Atom, WithAtoms> = {
  AtomBreakline,
  AtomCTA,
  AtomCarousel__CaptionedImageSlideshow: AtomCaptionedSlideshow,
  AtomCarousel__ContentCards: AtomContentCards,
  AtomCarousel__Slideshow: AtomSlideshow,
  AtomImage,
  AtomRow,
  AtomRow_PressableIconRow: PressableIconRow,
  AtomRow_TileRow: AtomTileRow,
  AtomSection__Expandable: AtomExpandable,
  AtomSection__ExpandableIconRows: AtomExpandableIconRows,
  AtomSpacer,
  AtomText,
  AtomTile,
  AtomVideo,
  // StrategySummaries takes the summaries themselves and not a section, so this entry unpacks the
  // field for it.
  Atom_Module_ContentStrategySummaries: ({ section }) => (
    <StrategySummaries strategySummaries={section.strategySummaries} />
  ),
};
