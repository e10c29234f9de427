/*
 * Lists questions and shows the answer to the chosen one in a drawer. Pressing a question reports
 * the tap, stores its title and opens the drawer. The answer itself isn't stored but looked up by
 * title in each render.
 */
import { useState } from 'react';

import { useTrackEvent } from '../../core/analytics/facade';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { Buttons } from '../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../design/widgets/drawer/Drawer';
import { List } from '../../design/widgets/list/List';
import { ListItem } from '../../design/widgets/list/ListItem';
import { type FragmentType, getFragmentData, graphql } from '../../graphql/generated/typed';
import { RichTextRenderer } from '../richText/RichTextRenderer';

/**
 * A parent query spreads this fragment and passes the result on unread. A field used below must be
 * requested here.
 */
export const FAQList_FaqListFragment = graphql(`
  fragment FAQList_FaqListFragment on FaqList {
    faqs {
      id
      questionTitle
      richText {
        ...RichText_ContentfulRichTextFragment
      }
    }
  }
`);

type FAQListProps = { faqList: FragmentType<typeof FAQList_FaqListFragment> };

/** A list of questions that open their answers. */
export const FAQList = ({ faqList }: FAQListProps) => {
  const trackEvent = useTrackEvent();
  // Kept after closing, because the drawer shows it until its animation has ended.
  const [selected, setSelected] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // A missing list counts as empty. Single entries can be null too, hence the checks below.
  const faqs = getFragmentData(FAQList_FaqListFragment, faqList).faqs ?? [];
  // The title serves as the key, so of two questions with the same title, the first one's answer
  // is shown.
  const answer = faqs.find((faq) => faq?.questionTitle === selected)?.richText;

  // React applies both state changes in one render, so the drawer opens with the new question
  // already in it.
  const select = (title: string) => {
    void trackEvent('faq--tap', { component_id: title });
    setSelected(title);
    setIsOpen(true);
  };

  // Null entries and questions without a title are left out of the list.
  return (
    <>
      <Spacer.V spacing={2} />
      <List useDivider={-1}>
        {faqs.map(
          (faq) =>
            faq?.questionTitle && (
              <ListItem.Text key={faq.id} title={faq.questionTitle} onPress={() => select(faq.questionTitle!)} />
            ),
        )}
      </List>
      <Drawer.Short
        show={isOpen}
        onDismiss={close}
        label={selected}
        footer={<Buttons.Alternate text="Dismiss" onPress={close} />}
      >
        <VelorText.Heading2>{selected}</VelorText.Heading2>
        <Spacer.V spacing={2.5} />
        {answer && <RichTextRenderer richText={answer} />}
        <Spacer.V spacing={4} />
      </Drawer.Short>
    </>
  );
};
