import { currentSession } from '../session';

/** Announcements closed in this session. The service keeps sending one until it has stored that it was seen. */
const marks = new Map<string, { session: number; answeredAt: number }>();

let time = 0;

/** Call the returned function once the request has ended, successfully or not. */
export const beginMarkingAsSeen = (announcementId: string) => {
  const mark = { session: currentSession(), answeredAt: Infinity };
  marks.set(announcementId, mark);
  return () => void (mark.answeredAt = ++time);
};

/**
 * Call it when requesting the user. The returned function tells whether an announcement in the response is already
 * closed.
 */
export const startSeenCheck = () => {
  const requestedAt = ++time;
  return (announcementId: string) => {
    const mark = marks.get(announcementId);
    return mark?.session === currentSession() && mark.answeredAt > requestedAt;
  };
};
