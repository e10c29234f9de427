import { WelcomeSplashContentDocument, type WelcomeSplashContentQuery } from '../../graphql/generated/operations';
import { promiseTimeout } from '../../utils/promiseTimeout';
import { contentUrl } from '../config/config';
import { graphQLClient } from '../graphql/client';
import { generalLogger } from '../reporting/loggers';
import { attribution } from './attribution';

const TIME_LIMIT = 6_000;

type Fetched = NonNullable<WelcomeSplashContentQuery['welcomeSplashContent']>;

export type WelcomeContent = {
  introVideo: string | null;
  logo: { light: string | null; dark: string | null } | null;
  carouselItems?: Fetched['carouselItems'];
};

const fallback: WelcomeContent = {
  introVideo: `${contentUrl}/library/video/join-now-content/orrin-video.mp4`,
  logo: {
    light: `${contentUrl}/images/welcome-splash-screen/logo-velor--light.svg`,
    dark: `${contentUrl}/images/welcome-splash-screen/logo-ark-velor--dark.svg`,
  },
};

const query = async () => {
  const info = await attribution.getStoredAttributionInfo();
  const { data } = await graphQLClient.query({
    query: WelcomeSplashContentDocument,
    variables: { strategyKey: info?.attributedStrategyKey },
    fetchPolicy: 'no-cache',
  });
  if (!data?.welcomeSplashContent) throw new Error('The reply has no welcome content');
  return data.welcomeSplashContent;
};

/** Loads the welcome page's content; falls back to the built-in content after a time limit. Never fails. */
export const fetchWelcomeContent = async (): Promise<WelcomeContent> => {
  try {
    return await promiseTimeout(TIME_LIMIT, query());
  } catch (error) {
    generalLogger.error('Error fetching welcome content', error);
    return fallback;
  }
};
