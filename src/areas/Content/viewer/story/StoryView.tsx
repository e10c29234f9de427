import { useGoBack } from '../../../../navigation/hooks';
import { useUniversalContentContext } from '../contentContext';
import { StoryBodyScreen } from './StoryBodyScreen';

export const StoryView = () => {
  const content = useUniversalContentContext();
  const goBack = useGoBack();
  if (content?.contentType !== 'story' || !content.storyUrl) return null;
  return <StoryBodyScreen storyUrl={content.storyUrl} onClose={() => goBack()} />;
};
