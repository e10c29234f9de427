/*
 * Feeds the story screen from the content context and renders nothing for other content.
 */
import { useGoBack } from '../../../../navigation/hooks';
import { useUniversalContentContext } from '../contentContext';
import { StoryBodyScreen } from './StoryBodyScreen';

export const StoryView = () => {
  const content = useUniversalContentContext();
  const goBack = useGoBack();
  if (content?.contentType !== 'story' || !content.storyUrl) return null;
  const { title, storyUrl } = content;
  // A null title becomes undefined, because the default title applies only to undefined.
  return <StoryBodyScreen title={title ?? undefined} storyUrl={storyUrl} onClose={() => goBack()} />;
};
