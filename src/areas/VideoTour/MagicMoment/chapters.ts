import type { ComponentType } from 'react';

import { contentUrl } from '../../../core/config/config';
import type { ThemeMode } from '../../../design/foundations/theme/types';
import { ownValue } from '../../../utils/json';

type SceneVideo = {
  videoUrl?: string;
  /** Texts shown one after another, each for an equal part of the video. */
  annotations: string[];
  /** The video either fills the page or plays in a small circle: alone, over a second video, or over a component. */
  mode: 'full' | 'pip' | 'pip-with-asset' | 'pip-with-component';
  assetUrl?: string;
};

type Page = {
  data: { name: string };
  theme: { mode?: ThemeMode };
  sceneProps: { autoProgress?: boolean; scrollEnabled?: boolean; centerImage?: boolean };
};
export type ScenePage = Page & { type: 'MM_Scene'; video: SceneVideo; Component: ComponentType };
type ClosingPage = (Page & { type: 'MM_Chapter_Complete' }) | (Page & { type: 'MM_Onboard_Complete' });
export type TourPage = ScenePage | ClosingPage;

export const CHAPTER_KEYS = ['welcome', 'personalized-portfolio', 'insights-deep-dive'] as const;
export type ChapterId = (typeof CHAPTER_KEYS)[number];
export type NextChapter = { chapterId: ChapterId; title: string };

export type Chapter = {
  id: ChapterId;
  name: string;
  pages: TourPage[];
  unlocks: ChapterId[];
  completesOnboardTour: boolean;
  /** Chapter that the closing page offers. */
  next?: NextChapter;
};

const films = `${contentUrl}/contentful/vod-pipeline/prod/outputs/crash_course`;

const scene = (name: string, film: string): ScenePage => ({
  type: 'MM_Scene',
  data: { name },
  video: { videoUrl: `${films}/${film}/${film}.m3u8`, mode: 'full', annotations: [] },
  Component: () => null,
  theme: {},
  sceneProps: {},
});

const closing = (type: ClosingPage['type'], name: string): ClosingPage => ({
  type,
  data: { name },
  theme: {},
  sceneProps: {},
});

/** Chapters of the guided tour. Each ends with a closing page. */
export const CHAPTERS: Record<ChapterId, Chapter> = {
  welcome: {
    id: 'welcome',
    name: 'Welcome to Velor',
    pages: [
      scene('Welcome', 'Welcome_Vertical'),
      scene('Our Team', 'TheTeam_Vertical'),
      scene('Platform & Partnerships', 'PlatformPartnerships_Vertical'),
      closing('MM_Chapter_Complete', 'Chapter 1.Final'),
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
      closing('MM_Chapter_Complete', 'Chapter 2.Final'),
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
      closing('MM_Onboard_Complete', 'Chapter 3.Final - Onboard Complete'),
    ],
    unlocks: [],
    completesOnboardTour: true,
  },
};

type Reader = { name: string };

/** The id may come from the service, so it can be unknown. `_reader` is for personal titles, which don't exist yet. */
export const getChapterConfig = (chapterId: string, _reader: Reader): Chapter | undefined =>
  ownValue<Chapter>(CHAPTERS, chapterId);

export const getMagicMomentChapters = (reader: Reader) =>
  CHAPTER_KEYS.flatMap((chapterId) => getChapterConfig(chapterId, reader) ?? []);

export const useChecklistChapterIds = () => CHAPTER_KEYS;

export const getIntroTourChapter = () => CHAPTERS.welcome;
