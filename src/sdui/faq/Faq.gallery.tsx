/*
 * Gallery examples of the question section, one with the default heading and one with the centred
 * heading, each for a different topic.
 */
import { FaqTopic } from '../../graphql/generated/schema';
import { SduiSurroundings } from '../testing/SduiSurroundings';
import { FAQSection } from './FAQSection';

export const examples = {
  Section: () => (
    <SduiSurroundings>
      <FAQSection topic={FaqTopic.FUNDED_HOME} />
    </SduiSurroundings>
  ),
  Centered: () => (
    <SduiSurroundings>
      <FAQSection topic={FaqTopic.YIELDBOX} variant="centered" />
    </SduiSurroundings>
  ),
};
