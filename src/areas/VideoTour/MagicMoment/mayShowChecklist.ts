import type { TourProgress } from './progressRecord';

const DAYS_FOR_CLIENTS = 3;
const HOURS_AFTER_THE_TOUR = 12;

/** Shows the checklist to new users, and to clients for a few days. */
export const mayShowChecklist = (
  userState: string | undefined,
  { initializedAt, completedTourAt }: TourProgress,
  now = Date.now(),
) => {
  if (userState !== 'client') return userState === 'open';
  const lastDay = new Date(initializedAt);
  lastDay.setDate(lastDay.getDate() + DAYS_FOR_CLIENTS);
  const isRecent = completedTourAt === null || now <= completedTourAt + HOURS_AFTER_THE_TOUR * 3_600_000;
  return now <= lastDay.getTime() && isRecent;
};
