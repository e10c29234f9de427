import type { Os } from '../phones/build/types.ts';
import type { Screen } from './screen.ts';
import type { Phone } from './startPhone.ts';

const wayOut =
  /^(back|close|cancel|done|dismiss|got it|ok|okay|skip.*|not now|maybe later|no,? thanks|home|exit|later|go home|leave.*)$/i;

/** From wherever they are, people can get home. Tells where they can't. */
export const goHome = async (phone: Phone, os: Os, from: Screen) => {
  const way = new Set<string>();
  let now = from;
  for (let times = 0; times < 25; times++) {
    if (!now.isSignedIn || (now.page === 'Home' && !now.isSheet && !now.alert)) return undefined;
    way.add(now.page);
    const buttons = now.things.filter(({ does, isOff }) => does === 'press' && !isOff);
    const out =
      buttons.find(({ name }) => wayOut.test(name.trim())) ?? buttons.find(({ name }) => !name || name === 'Continue');
    if (now.alert) await phone.ask('answerAlert', 0);
    else if (out && (times % 2 || os === 'ios')) await phone.ask('do', 'press', out.tag);
    else await phone.ask('goBack');
    await phone.ask('pass', 1500);
    now = await phone.ask('look');
  }
  return `No way home from ${from.page}: ${[...way].join(', ')}`;
};
