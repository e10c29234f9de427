// A phone that is used at random: the project's own (phones/native/), with a time that nobody waits for, and eyes and
// hands for all that it shows. The order matters: first the time, and the other apps once there is a phone.
import './time.ts';
import './heartbeat.ts';
import '../../phones/native/start.ts';
import './otherApps.ts';

import { offer } from '../../phones/native/outside.ts';
import type { Native as Phone } from '../../phones/native/start.ts';
import { send, shownViews } from '../../phones/native/views.ts';
import { answerAlert, lookAtAlert } from './alerts.ts';
import { isClosedModal, look, pages } from './eyes.ts';
import { hands } from './hands.ts';
import { every, pass } from './time.ts';

const native = {
  ...hands,
  pass,
  pages,
  answerAlert,
  look: () => {
    const alert = lookAtAlert();
    return { ...look(), alert: alert?.buttons.map(({ text }) => text) };
  },
};
/** What can be asked of it, beside what its like in tests offers. */
export type Native = typeof native & Pick<Phone, 'emit' | 'tellConnection'>;
offer(native);

every(() => {
  for (const view of shownViews().filter(isClosedModal)) send(view, 'topDismiss');
}, 400);
