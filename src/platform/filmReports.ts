import type { FilmStatus } from './Film.types';

type Listener = (status: FilmStatus) => void;

/** Tells the component's listener how the film does, or whoever took its place. */
export const createFilmReports = () => {
  /** Null: nobody wants to hear of it any more. */
  let successor: Listener | null | undefined;
  return {
    tell: (onStatus: Listener | undefined, status: FilmStatus) =>
      (successor === undefined ? onStatus : successor)?.(status),
    setOnStatus: (next: Listener | null) => {
      successor = next;
    },
  };
};
