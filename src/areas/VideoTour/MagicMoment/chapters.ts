import { contentUrl } from '../../../core/config/config';

export type ScenePage = { type: 'MM_Scene'; data: { name: string }; video: { videoUrl: string } };
type ClosingPage = { type: 'MM_Chapter_Complete' | 'MM_Onboard_Complete'; data: { name: string } };
export type TourPage = ScenePage | ClosingPage;

export const CHAPTER_KEYS = ['welcome', 'personalized-portfolio', 'insights-deep-dive'] as const;
type ChapterId = (typeof CHAPTER_KEYS)[number];
export type NextChapter = { chapterId: ChapterId; title: string };

export type Chapter = {
  id: ChapterId;
  name: string;
  pages: TourPage[];
  unlocks: ChapterId[];
  completesOnboardTour: boolean;
  /** What its closing page offers. */
  next?: NextChapter;
};

const films = `${contentUrl}/contentful/vod-pipeline/prod/outputs/crash_course`;

const scene = (name: string, film: string): ScenePage => ({
  type: 'MM_Scene',
  data: { name },
  video: { videoUrl: `${films}/${film}/${film}.m3u8` },
});

/** The guided tour: each chapter ends on a page that closes it. */
export const CHAPTERS: Record<ChapterId, Chapter> = {
  welcome: {
    id: 'welcome',
    name: 'Welcome to Velor',
    pages: [
      scene('Welcome', 'Welcome_Vertical'),
      scene('Our Team', 'TheTeam_Vertical'),
      scene('Platform & Partnerships', 'PlatformPartnerships_Vertical'),
      { type: 'MM_Chapter_Complete', data: { name: 'Chapter 1.Final' } },
    ],
    unlocks: ['personalized-portfolio'],
    completesOnboardTour: false,
    next: { chapterId: 'personalized-portfolio', title: 'Personalized Portfolio' },
  },
  'personalized-portfolio': {
    id: 'personalized-portfolio',
    name: 'Personalized Portfolio',
    pages: [
      scene('Personalized Portfolio', 'Personalization_Vertical'),
      scene('Diverse Asset Classes', 'AssetClasses_Vertical'),
      { type: 'MM_Chapter_Complete', data: { name: 'Chapter 2.Final' } },
    ],
    unlocks: ['insights-deep-dive'],
    completesOnboardTour: false,
    next: { chapterId: 'insights-deep-dive', title: 'Deep Dive & Next Steps' },
  },
  'insights-deep-dive': {
    id: 'insights-deep-dive',
    name: 'Deep Dive & Next Steps',
    pages: [
      scene('Insights & Deep Dive', 'Content_Vertical'),
      scene('Next Steps', 'NextSteps_Vertical'),
      { type: 'MM_Onboard_Complete', data: { name: 'Chapter 3.Final - Onboard Complete' } },
    ],
    unlocks: [],
    completesOnboardTour: true,
  },
};

export const getIntroTourChapter = () => CHAPTERS.welcome;
