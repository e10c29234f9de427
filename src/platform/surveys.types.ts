import type { ReactNode } from 'react';

type SurveyInsets = { top: number; bottom: number; left: number; right: number };

type Storage = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<unknown>;
  removeItem: (key: string) => Promise<unknown>;
};

/** Service for occasional user surveys. */
export interface Surveys {
  start: (options: { apiKey: string; useSafeAreaInsets: () => SurveyInsets; storage: Storage }) => void;
  /** Surveys are shown above its children. */
  Provider: (props: { children: ReactNode }) => ReactNode;
}
