import { randomUUID } from 'node:crypto';

const page = (port: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Book your call</title>
<link rel="stylesheet" href="/fonts/inter.css">
<style>
  :root { color-scheme: light dark }
  body { font: 16px/1.5 Inter, system-ui, sans-serif; margin: 24px; max-width: 34em }
  button { display: block; width: 100%; margin: 12px 0; padding: 14px; border: 1px solid; background: none;
    color: inherit; font: inherit; text-align: left }
</style>
<h1>Book your call</h1>
<p>Maya Lind of our concierge calls your plan together with you.</p>
<form method="post"></form>
<script>
  const day = new Date();
  do day.setDate(day.getDate() + 1); while (day.getDay() % 6 === 0);
  for (const hour of [10, 14, 16]) {
    const time = new Date(day);
    time.setHours(hour, 0, 0, 0);
    const choice = document.createElement('button');
    choice.textContent = time.toLocaleString('en-US', { weekday: 'long', hour: 'numeric', minute: '2-digit' });
    choice.formAction = '/book-a-call?' + new URLSearchParams({ port: ${Number(port) || 3000}, time: time.toISOString() });
    document.forms[0].append(choice);
  }
</script>
</html>`;

const isCallPage = ({ pathname }: URL) => pathname === '/book-a-call';

export const findCallPage = (address: URL) =>
  isCallPage(address) ? page(address.searchParams.get('port') ?? '') : undefined;

export interface Call {
  time: number;
  assignedTo: string;
  provider: string;
}

const booked = new Map<string, Call>();

/** Only these are told as booked: anybody can write a link. */
export const findBookedCall = (inviteeUuid: string | null | undefined) => booked.get(inviteeUuid ?? '');

/** Books the call that was chosen. Gives the way back: on phones by the app's scheme, in the browser by its address. */
export const bookCall = (address: URL, userAgent = '') => {
  const time = Date.parse(address.searchParams.get('time') ?? '');
  if (!isCallPage(address) || !time) return undefined;
  const inviteeUuid = randomUUID();
  const call = { time, assignedTo: 'Maya Lind', provider: 'Granite Retirement' };
  booked.set(inviteeUuid, call);
  const told = {
    meeting_start_time: new Date(time).toISOString(),
    account_provider: call.provider,
    assigned_to: call.assignedTo,
    inviteeUuid,
  };
  const query = Object.entries(told).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const link = `velorinvest://velornative/booked-401k-rollover-meeting?${query.join('&')}`;
  if (/iPhone|iPad|Android/.test(userAgent)) return link;
  const port = Number(address.searchParams.get('port')) || 3000;
  return `http://${address.hostname}:${port}/#${new URLSearchParams({ '+non_branch_link': link })}`;
};
