/*
 * Picks the story, video or article view by the contentType found in the context, from which the
 * views get their content too, as they take no props.
 */
import { useNavigationFocus } from '../../../navigation/hooks';
import { useKeepScreenOn } from '../../../platform/useKeepScreenOn';
import { ArticleView } from './article/ArticleView';
import { BlankPage } from './BlankPage';
import { useUniversalContentContext } from './contentContext';
import { StoryView } from './story/StoryView';
import { VideoView } from './video/VideoView';

const views = { story: StoryView, video: VideoView, article: ArticleView };

/** Shows the open content, and keeps the phone's screen on. */
export const UniversalContentView = () => {
  const content = useUniversalContentContext();
  // Stands before the early return, because hooks must run in the same order on each render.
  useKeepScreenOn(useNavigationFocus());
  if (!content) return <BlankPage />;
  const View = views[content.contentType];
  return <View />;
};
