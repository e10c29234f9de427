import { currentSession } from '../session';

/** Announcements that were closed here: the service goes on sending one until it has answered that it was seen. */
const marks = new Map<string, { session: number; answeredAt: number }>();

let now = 0;

/** Call what it returns when the service has answered, or failed to. */
export const beginMarkingAsSeen = (announcementId: string) => {
  const mark = { session: currentSession(), answeredAt: Infinity };
  marks.set(announcementId, mark);
  return () => void (mark.answeredAt = ++now);
};

/** Call it as the user's record is asked for: tells of an announcement in the reply whether it was closed meanwhile. */
export const watchForSeen = () => {
  const askedAt = ++now;
  return (announcementId: string) => {
    const mark = marks.get(announcementId);
    return mark?.session === currentSession() && mark.answeredAt > askedAt;
  };
};
