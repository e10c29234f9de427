/*
 * Starts a withdrawal of 750 from corestone to Ben's bank as soon as the world begins.
 */
import { calendarDay, closeFrom, DAY } from '../world/calendar.ts';
import { variantOf } from '../world/demoInvestor.ts';
import { startMovement } from '../world/settlement.ts';
import { investor as ben } from './ben.ts';

export const investor = variantOf(ben, 'hold', {
  purpose: 'a withdrawal on its way, which a deposit would delay',
  begin: (world) => {
    // The due moment is counted from the world's own clock, six days on, so it moves along with
    // the day of the start.
    startMovement(world, {
      accountId: 'B1-hold',
      kind: 'withdrawal',
      from: 'corestone',
      to: 'bank-B1-hold',
      amount: 750,
      parts: [{ strategy: 'corestone', amount: 750, percent: 1 }],
      // Long enough to try it out.
      due: closeFrom(calendarDay(world.now) + 6 * DAY),
    });
  },
});
