import { useSelector } from '../../../core/store/hooks';
import type { ScreenName } from '../../../graphql/generated/schema';

/** Texts of the service for a page of the flow. */
export const useScreenCopy = (name: ScreenName) =>
  useSelector(({ levelfills }) => levelfills.levelfillsFlow?.screenCopy?.find(({ screenName }) => screenName === name));
