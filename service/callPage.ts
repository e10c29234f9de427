const page = (port: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Book your call</title>
<link rel="stylesheet" href="/fonts/inter.css">
<style>
  :root { color-scheme: light dark }
  body { font: 16px/1.5 Inter, system-ui, sans-serif; margin: 24px; max-width: 34em }
  a { display: block; margin: 12px 0; padding: 14px; border: 1px solid; border-radius: 12px; color: inherit;
    text-decoration: none }
</style>
<h1>Book your call</h1>
<p>Maya Lind of our concierge calls your plan together with you.</p>
<script>
  const onPhone = /iPhone|iPad|Android/.test(navigator.userAgent);
  const app = location.protocol + '//' + location.hostname + ':${/^\d+$/.test(port) ? port : 3000}/';
  const day = new Date();
  do day.setDate(day.getDate() + 1); while (day.getDay() % 6 === 0);
  for (const hour of [10, 14, 16]) {
    const time = new Date(day);
    time.setHours(hour, 0, 0, 0);
    const booked = {
      meeting_start_time: time.toISOString(),
      account_provider: 'Granite Retirement',
      assigned_to: 'Maya Lind',
    };
    const query = Object.entries(booked).map(([name, value]) => name + '=' + encodeURIComponent(value)).join('&');
    const link = 'velorinvest://velornative/booked-401k-rollover-meeting?' + query;
    const choice = document.createElement('a');
    choice.textContent = time.toLocaleString('en-US', { weekday: 'long', hour: 'numeric', minute: '2-digit' });
    choice.href = onPhone ? link : app + '#' + new URLSearchParams({ '+non_branch_link': link });
    document.body.append(choice);
  }
</script>
</html>`;

/** Books a call about a 401(k), and leads back: on phones by the app's scheme, in the browser by its address. */
export const findCallPage = ({ pathname, searchParams }: URL) =>
  pathname === '/book-a-call' ? page(searchParams.get('port') ?? '') : undefined;
