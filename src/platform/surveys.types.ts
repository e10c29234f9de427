import type { ReactNode } from 'react';

type SurveyInsets = { top: number; bottom: number; left: number; right: number };

type Storage = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<unknown>;
  removeItem: (key: string) => Promise<unknown>;
};

/** The service that asks investors now and then what they think. */
export interface Surveys {
  start: (options: { apiKey: string; useSafeAreaInsets: () => SurveyInsets; storage: Storage }) => void;
  /** Surveys are drawn over what this holds. */
  Provider: (props: { children: ReactNode }) => ReactNode;
}
