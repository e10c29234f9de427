/*
 * Loads the questions about one topic and shows them under a heading. The query only spreads the
 * list's fragment, so the result is handed to FAQList, which reads the fields itself.
 */
import { useEffect } from 'react';

import { throwErrorSafe } from '../../core/reporting/errors';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import type { FaqTopic } from '../../graphql/generated/schema';
import { graphql } from '../../graphql/generated/typed';
import { useQuery } from '../../graphql/hooks';
import { FAQList } from './FAQList';

export const FAQSection_Query = graphql(`
  query FAQSection_Query($topic: FaqTopic) {
    faqs(topic: $topic) {
      id
      ...FAQList_FaqListFragment
    }
  }
`);

type FAQSectionProps = { topic: FaqTopic; variant?: 'centered' };

/** Frequently asked questions about a topic. Renders nothing until they are loaded. */
export const FAQSection = ({ topic, variant }: FAQSectionProps) => {
  const { data, error } = useQuery(FAQSection_Query, { variables: { topic } });
  // As an effect, this reports an error once, however often the section renders while error and
  // topic stay the same.
  useEffect(() => {
    if (error) throwErrorSafe(new Error(`Error loading FAQs for topic ${topic}`));
  }, [error, topic]);
  // Depends on the data and not on the error, so questions already loaded stay visible when a
  // refresh fails.
  if (!data?.faqs) return null;
  return (
    <>
      {variant === 'centered' ? (
        <VelorText.Heading2 color="text.primary" centered>
          FAQs
        </VelorText.Heading2>
      ) : (
        <VelorText.Heading3 color="text.primary">FAQs</VelorText.Heading3>
      )}
      <FAQList faqList={data.faqs} />
      <Spacer.V spacing={10} />
    </>
  );
};
