import { randomUUID } from 'node:crypto';

import { calendarDay, closeFrom, DAY, newYorkTime } from './world/calendar.ts';
import { iso } from './world/records.ts';
import type { Moment } from './world/types.ts';
import { longDate, shortTime } from './world/wording.ts';

/** Time of a call, as offered and as confirmed. */
export const callTime = (time: Moment) => `${longDate(time)}, ${shortTime(time)} in New York`;

const page = (times: Moment[], port: number) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Book your call</title>
<link rel="stylesheet" href="/fonts/inter.css">
<style>
  :root { color-scheme: light dark }
  body { font: 16px/1.5 Inter, system-ui, sans-serif; margin: 24px; max-width: 34em }
  button { display: block; width: 100%; margin: 12px 0; padding: 14px; border: 1px solid; border-radius: 12px;
    background: none; color: inherit; font: inherit; text-align: left }
</style>
<h1>Book your call</h1>
<p>Maya Lind of our concierge calls your plan together with you.</p>
<form method="post">
${times.map((time) => `<button formaction="/book-a-call?port=${port}&amp;time=${iso(time)}">${callTime(time)}</button>`).join('\n')}
</form>
</html>`;

const isCallPage = ({ pathname }: URL) => pathname === '/book-a-call';

const portOf = ({ searchParams }: URL) => Number(searchParams.get('port')) || 3000;

/** Page that offers times on the next working day. */
export const findCallPage = (address: URL) => {
  if (!isCallPage(address)) return undefined;
  const now = Date.parse(address.searchParams.get('now') ?? '') || Date.now();
  const date = calendarDay(closeFrom(calendarDay(now) + DAY));
  return page(
    [10, 14, 16].map((hour) => newYorkTime(date, hour)),
    portOf(address),
  );
};

export interface Call {
  time: Moment;
  assignedTo: string;
  provider: string;
}

const booked = new Map<string, Call>();

/** Looks up a booked call, because links can contain anything. */
export const findBookedCall = (inviteeUuid: string | null | undefined) => booked.get(inviteeUuid ?? '');

/**
 * Books the chosen call. Returns the link back to the app: with the app's scheme on phones, else an address of the
 * browser app.
 */
export const bookCall = (address: URL, userAgent = '') => {
  const time = Date.parse(address.searchParams.get('time') ?? '');
  if (!isCallPage(address) || !time) return undefined;
  const inviteeUuid = randomUUID();
  const call = { time, assignedTo: 'Maya Lind', provider: 'Granite Retirement' };
  booked.set(inviteeUuid, call);
  const params = {
    meeting_start_time: iso(time),
    account_provider: call.provider,
    assigned_to: call.assignedTo,
    inviteeUuid,
  };
  const query = Object.entries(params).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const link = `velorinvest://velornative/booked-401k-rollover-meeting?${query.join('&')}`;
  if (/iPhone|iPad|Android/.test(userAgent)) return link;
  return `http://${address.hostname}:${portOf(address)}/#${new URLSearchParams({ '+non_branch_link': link })}`;
};
