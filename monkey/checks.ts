import type { Find } from './findings.ts';
import type { Act, Screen } from './screen.ts';
import { whatIsOddIn, withoutFigures } from './texts.ts';

const isEmpty = ({ texts }: Screen) => !texts.some((text) => text.trim());
const hasButtons = ({ things }: Screen) =>
  things.some(({ does, isOff }) => !isOff && (does === 'press' || does === 'type'));

/** Whether something is still to come. */
export const isUnsettled = (screen: Screen) => screen.isBusy || isEmpty(screen) || !hasButtons(screen);

/** They stay until somebody else is done: a check of the identity, the start, web pages, which never load here. */
const waitsRightly = ({ page, texts }: Screen) =>
  /^(Splash|MagicMoment\/ChapterViewer)$/.test(page) ||
  texts.some((text) => /confirm your identity|verification code/i.test(text));

/** No page waits for ever, is empty, or leads nowhere. */
export const checkSettled = (screen: Screen, find: Find) => {
  const { page, texts, isBusy, hasPictures, alert } = screen;
  if (alert || hasPictures || waitsRightly(screen)) return;
  const about = texts.join(' | ').slice(0, 300);
  if (isBusy) find(`${page} waits for ever`, about);
  else if (isEmpty(screen)) find(`${page} is empty`, about);
  else if (!hasButtons(screen)) find(`${page} has nothing to press`, about);
};

export const checkTexts = ({ page, texts }: Screen, typed: string[], find: Find) => {
  for (const text of texts) {
    const what = whatIsOddIn(text);
    if (what && !typed.some((own) => text.includes(own))) find(`${page} shows ${what}: ${withoutFigures(text)}`, text);
  }
};

/** What has no native side yet, what people learn from the service, and a page with a key that is used again. */
const expected =
  /Kustomer|The chat did not answer|no kit for capturing|already an account with|Wrong e-mail or|was removed natively/;
const NOTE = /^The app notes/;

/** What comes after the first fault of a step is mostly of its making. Notes count where nothing is wrong. */
export const checkFaults = (faults: string[], isFoul: boolean, find: Find) => {
  const [first, ...others] = faults.filter((fault) => !expected.test(fault) && !(isFoul && NOTE.test(fault)));
  if (first)
    find(withoutFigures(first), [first.split('\n').slice(0, 12).join('\n'), ...others.map(withoutFigures)].join('\n'));
};

export const typedBy = (acts: Act[]) => acts.flatMap(({ text }) => text?.trim() || []);
