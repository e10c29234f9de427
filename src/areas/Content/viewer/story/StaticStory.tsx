import { useGoBack } from '../../../../navigation/hooks';
import type { ScreenProps } from '../../../../navigation/router/navigator';
import { BlankPage } from '../BlankPage';
import { StoryBodyScreen } from './StoryBodyScreen';

/** Story that is opened by its address instead of a content id. */
export const StaticStory = ({ navigation }: ScreenProps<'StaticStory'>) => {
  const goBack = useGoBack();
  const url = navigation.getParam('storyContentAttributes')?.url;
  if (!url) return <BlankPage />;
  return <StoryBodyScreen key={url} storyUrl={url} onClose={() => goBack()} />;
};
