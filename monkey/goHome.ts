import type { Screen } from './screen.ts';
import type { Phone } from './startPhone.ts';

export const wayOut =
  /^(back|close|cancel|done|dismiss|got it|ok|okay|skip.*|not now|maybe later|no,? thanks|home|exit|later|go home|leave.*|yes, discard.*)$/i;

/** Goes back to the home page from any page. Returns a message if that fails. */
export const goHome = async (phone: Phone, from: Screen) => {
  const visits = new Map<string, number>();
  let now = from;
  for (let times = 0; times < 25; times++) {
    if (!now.isSignedIn || (now.page === 'Home' && !now.isSheet && !now.alert)) return undefined;
    const visit = (visits.get(now.page) ?? 0) + 1;
    visits.set(now.page, visit);
    const buttons = now.controls.filter(({ does, isOff }) => does === 'press' && !isOff);
    const out =
      buttons.find(({ name }) => wayOut.test(name.trim())) ?? buttons.find(({ name }) => !name || name === 'Continue');
    if (now.alert) await phone.ask('answerAlert', 0);
    // Uses the phone's own way back from time to time, in case the button leads in a circle.
    else if (out && visit % 3) await phone.ask('do', 'press', out.tag);
    else await phone.ask('goBack');
    await phone.ask('pass', 1500);
    now = await phone.ask('look');
  }
  return `No way home from ${from.page}: ${[...visits.keys()].join(', ')}`;
};
