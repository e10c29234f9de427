/*
 * Draws sections that open and close on a press: one that adds further atoms below those already
 * visible, and a list of icon rows with hidden content. The open state lives in the components, so
 * it is lost when they unmount. Hidden atoms are not rendered at all, and AtomList draws them when
 * a section opens.
 */
import { Fragment, useState } from 'react';

import { VelorIcon } from '../../design/foundations/icons/VelorIcon';
import { Row } from '../../design/foundations/layout/Layout';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { SduiImage } from '../../design/server/SduiImage';
import { Divider } from '../../design/widgets/basics/Divider';
import type { AtomOf, AtomProps, WithAtoms } from './types';

const Chevron = ({ isExpanded }: { isExpanded: boolean }) =>
  isExpanded ? <VelorIcon.ChevronUp /> : <VelorIcon.ChevronDown />;

/** An empty label from the service stays empty; a missing one gets the default. */
const labelOf = (
  { expandButtonLabel = 'Read More', collapseButtonLabel = 'View Less' }: Partial<AtomOf<'AtomSection__Expandable'>>,
  isExpanded: boolean,
) => (isExpanded ? collapseButtonLabel : expandButtonLabel);

export const AtomExpandable = ({ section, AtomList }: AtomProps<'AtomSection__Expandable'> & WithAtoms) => {
  // The service's value counts only for the first render. A later change of startOffExpanded does
  // not open or close a section that is already on the page.
  const [isExpanded, setIsExpanded] = useState(section.startOffExpanded ?? false);
  // Both lists go to a single AtomList, the visible atoms first. Since the renderer keys atoms by
  // place, those keep their keys and their state when the others come and go. Either list may be
  // null, hence the empty fallbacks before spreading.
  const { preExpandedNodes, postExpandedNodes } = section;
  return (
    <>
      <AtomList atoms={[...(preExpandedNodes ?? []), ...((isExpanded && postExpandedNodes) || [])]} />
      <Spacer.V spacing={3} />
      <Row.JustifyCenter aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)}>
        <Chevron isExpanded={isExpanded} />
        <Spacer.H spacing={2} />
        <VelorText.Overline>{labelOf(section, isExpanded)}</VelorText.Overline>
      </Row.JustifyCenter>
    </>
  );
};

/**
 * One entry of the sections list with null ruled out, as the caller checks for it.
 */
type IconSection = NonNullable<NonNullable<AtomOf<'AtomSection__ExpandableIconRows'>['sections']>[number]>;

/**
 * Each section is a component of its own, so that opening one leaves the others as they are.
 */
const CollapsibleIconSection = ({ section, AtomList }: { section: IconSection } & WithAtoms) => {
  // Starts closed, as these sections read no starting state from the service. Closing one unmounts
  // its atoms, so anything opened inside it is closed again next time.
  const [isExpanded, setIsExpanded] = useState(false);
  const { icon, text, atoms } = section;
  return (
    <>
      <Row.SpaceBetween aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)}>
        <Row flex={1}>
          {icon && (
            <>
              <SduiImage
                imageAsset={icon}
                resizeMode="center"
                width={24}
                height={24}
                style={{ width: 24, height: 24 }}
              />
              <Spacer.H spacing={3} />
            </>
          )}
          <VelorText.BodyOne color="button.primary">{text}</VelorText.BodyOne>
        </Row>
        <Chevron isExpanded={isExpanded} />
      </Row.SpaceBetween>
      {isExpanded && (
        <>
          <Spacer.V spacing={3} />
          <AtomList atoms={atoms} />
          <Spacer.V spacing={6} />
        </>
      )}
    </>
  );
};

/**
 * Dividers stand between sections and not after the last: two sections get one, after place 0. A
 * null entry draws no section but keeps its divider, and a missing list draws nothing.
 */
export const AtomExpandableIconRows = ({
  section: { sections },
  AtomList,
}: AtomProps<'AtomSection__ExpandableIconRows'> & WithAtoms) =>
  sections?.map((section, place) => (
    // Sections have no ids, but their order doesn't change.
    <Fragment key={place}>
      {section && <CollapsibleIconSection section={section} AtomList={AtomList} />}
      {place < sections.length - 1 && <Divider verticalSpacing={2} />}
    </Fragment>
  ));
