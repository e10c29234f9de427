/*
 * Lists the tour's chapters with their progress and opens the one that is pressed. A single hook
 * combines the ordered chapter ids with the context's chapters, and adds the navigation and the
 * flag for showing the list. The card passes this data down to plain rows. The section version
 * wraps the card in an accordion and is the one that obeys the flag.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUserName } from '../../../core/user/selectors';
import { Icon } from '../../../design/foundations/icons/Icon';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { SectionSeparator } from '../../../design/foundations/layout/SectionSeparator';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { AccordionV2 } from '../../../design/widgets/basics/AccordionV2';
import { VelorCard } from '../../../design/widgets/basics/VelorCard';
import { VelorCircle } from '../../../design/widgets/basics/VelorCircle';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { type SelectedChapter, useGoToMagicMomentChapter, useMagicMomentContext } from '../shared/chapters';
import { useChecklistChapterIds } from './chapters';

const useMagicMomentChecklist = () => {
  const { selectChapter, showChecklistModule } = useMagicMomentContext();
  // Rows follow the order of the ids. An id without a selected chapter adds nothing, so three ids
  // with one unknown give two rows and no gap.
  return {
    chapters: useChecklistChapterIds().flatMap((chapterId) => selectChapter(chapterId) ?? []),
    title: 'Velor Crash Course 101',
    gotoChapterFromChecklist: useGoToMagicMomentChapter(),
    showChecklist: showChecklistModule,
  };
};

/**
 * The color comes from a hook called inside the style, so it has to stay unconditional.
 */
const MagicMomentHeaderRow = ({ title }: { title: string }) => (
  <View style={[styles.row, { backgroundColor: useColorSetting_DEPRECATED('MagicMoment.primary') }]}>
    <VelorCircle.Orrin />
    <VelorText.SubtitleOne color="text.onMedia">{title}</VelorText.SubtitleOne>
  </View>
);

/**
 * Without `onPress` the row is inactive. `status` is a plain string, so the compiler won't report
 * a value that has no icon.
 */
type ChapterRowProps = { status: string; title: string; onPress?: () => void };

const ChapterRow = ({ status, title, onPress }: ChapterRowProps) => {
  const iconColor = useColor('icon.primary');
  // A status outside these keys gives undefined, which React renders as nothing, so the row then
  // shows only its title and chevron.
  const icons: Record<string, ReactNode> = {
    locked: <VelorIcon.Lock width={24} height={24} fill={iconColor} />,
    'in-progress': <Icon.PlayVideoCircleV2 color="black-white" />,
    completed: <VelorIcon.CheckmarkCircle width={24} height={24} fill={iconColor} />,
  };
  const isLocked = status === 'locked';
  // The label is needed because the icon alone carries the status. "in-progress" is read as "in
  // progress"; `replace` with a string changes just the first hyphen, which is enough for these
  // statuses.
  return (
    <PressableOpacityV2
      active={Boolean(onPress)}
      onPress={onPress}
      activeOpacity={isLocked ? 0.5 : 1}
      accessibilityLabel={`${title}, ${status.replace('-', ' ')}`}
      style={styles.row}
    >
      {icons[status]}
      <VelorText.SubtitleTwo style={styles.title}>{title}</VelorText.SubtitleTwo>
      <VelorIcon.ChevronRight width={14} height={14} fill={iconColor} />
    </PressableOpacityV2>
  );
};

type ChapterContainerProps = { chapters: SelectedChapter[]; onChapterPress: (chapter: SelectedChapter) => void };

const ChapterContainer = ({ chapters, onChapterPress }: ChapterContainerProps) => (
  <View>
    {chapters.map((chapter) => {
      // A locked chapter gets no handler at all, so its row can't navigate. Once the status
      // changes, the next render supplies one.
      const { status } = chapter.progress;
      const press = () => onChapterPress(chapter);
      return (
        <ChapterRow
          key={chapter.id}
          status={status}
          title={chapter.name}
          onPress={status === 'locked' ? undefined : press}
        />
      );
    })}
  </View>
);

/** Chapters of the tour with their progress. */
export const MagicMomentChecklist = () => {
  // The flag for showing the list isn't checked here, so a page that uses the card directly has to
  // decide for itself.
  const { chapters, title, gotoChapterFromChecklist } = useMagicMomentChecklist();
  return (
    <VelorCard.Container variant="shadowed">
      <MagicMomentHeaderRow title={title} />
      <ChapterContainer chapters={chapters} onChapterPress={({ id }) => gotoChapterFromChecklist(id)} />
    </VelorCard.Container>
  );
};

/**
 * For a user named Ada the open section reads "Ada, a quick refresher", and without a name "A
 * quick refresher". The closed one reads "Onboarding refresher" for everybody.
 */
const Header = ({ expanded }: { expanded: boolean }) => {
  const name = useUserName();
  const refresher = name ? `${name}, a quick refresher` : 'A quick refresher';
  return <VelorText.Heading3>{expanded ? refresher : 'Onboarding refresher'}</VelorText.Heading3>;
};

const SubHeader = () => (
  <VelorText.BodyTwo>
    Here’s an onboarding tour we’re sending to new clients FYI. Feel free to check it out too 👍
  </VelorText.BodyTwo>
);

/** The checklist as a section of a page, while it should be shown. */
export const ClientChecklist = () => {
  const { showChecklist } = useMagicMomentChecklist();
  // Returns before the separator, so that a hidden section leaves no line or padding on the page.
  if (!showChecklist) return null;
  return (
    <>
      <SectionSeparator />
      <VelorPadded horizontalOnly useFlex={false}>
        <AccordionV2 initiallyExpanded Header={Header} SubHeader={SubHeader} verticalSpacing={4}>
          <MagicMomentChecklist />
        </AccordionV2>
      </VelorPadded>
    </>
  );
};

/**
 * The title takes all free width, which pushes the chevron to the end of the row. The height is a
 * minimum, so a row can grow with larger text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, minHeight: 56 },
  title: { flex: 1 },
});
