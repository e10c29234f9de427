import type { FilmStatus } from './Film.types';

type Listener = (status: FilmStatus) => void;

/** Sends status reports to the component's listener, or to the one that replaced it. */
export const createFilmReports = () => {
  /** Null: reports are off. */
  let successor: Listener | null | undefined;
  return {
    notify: (onStatus: Listener | undefined, status: FilmStatus) =>
      (successor === undefined ? onStatus : successor)?.(status),
    setOnStatus: (next: Listener | null) => {
      successor = next;
    },
  };
};
