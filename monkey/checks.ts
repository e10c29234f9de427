import type { Find } from './findings.ts';
import type { Step, Screen } from './screen.ts';
import { findOddText, withoutNumbers } from './texts.ts';

const isEmpty = ({ texts }: Screen) => !texts.some((text) => text.trim());
const hasButtons = ({ controls }: Screen) =>
  controls.some(({ does, isOff }) => !isOff && (does === 'press' || does === 'type'));

/** Whether the page is still loading. */
export const isUnsettled = (screen: Screen) => screen.isBusy || isEmpty(screen) || !hasButtons(screen);

/** Pages that may wait forever: for a code, for the start, or for a web page, which never loads here. */
const mayWaitForever = ({ page, texts }: Screen) =>
  /^(Splash|MagicMoment\/ChapterViewer)$/.test(page) ||
  texts.some((text) => /confirm your identity|verification code/i.test(text));

/** Reports pages that load forever, are empty or have no way on. */
export const checkSettled = (screen: Screen, find: Find) => {
  const { page, texts, isBusy, hasPictures, alert } = screen;
  if (alert || hasPictures || mayWaitForever(screen)) return;
  const about = texts.join(' | ').slice(0, 300);
  if (isBusy) find(`${page} loads forever`, about);
  else if (isEmpty(screen)) find(`${page} is empty`, about);
  else if (!hasButtons(screen)) find(`${page} has nothing to press`, about);
};

export const checkTexts = ({ page, texts }: Screen, typed: string[], find: Find) => {
  for (const text of texts) {
    const what = findOddText(text);
    if (what && !typed.some((own) => text.includes(own))) find(`${page} shows ${what}: ${withoutNumbers(text)}`, text);
  }
};

/** Known faults: missing native code, errors explained by the service, and a page whose key is used again. */
const expected =
  /Kustomer|The chat did not answer|no kit for capturing|already an account with|Wrong e-mail or|was removed natively/;
const NOTE = /^The app notes/;

/** Reports the first fault of a step, because it mostly causes the others. Logged errors count only in fair weather. */
export const checkFaults = (faults: string[], isFoul: boolean, find: Find) => {
  const [first, ...others] = faults.filter((fault) => !expected.test(fault) && !(isFoul && NOTE.test(fault)));
  if (first)
    find(withoutNumbers(first), [first.split('\n').slice(0, 12).join('\n'), ...others.map(withoutNumbers)].join('\n'));
};

export const typedBy = (steps: Step[]) => steps.flatMap(({ text }) => text?.trim() || []);
