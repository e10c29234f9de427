import type { Context } from '../context.ts';
import { richText } from '../ui.ts';
import { closeTime, DAY, lastClosedDay } from '../world/calendar.ts';
import { findStrategy, strategies } from '../world/catalogue.ts';
import { iso } from '../world/records.ts';
import { newId, nextClose } from '../world/settlement.ts';
import type { Investor, Moment, Question, World } from '../world/types.ts';
import { authorIdentifier, people } from './people.ts';

type Answer = { text: string; author: number; at: Moment };

const thread = (questionId: string, question: string, submitter: string, asked: Moment, answers: Answer[]) => ({
  questionId,
  question,
  submitter,
  timestamps: { publishedAt: iso(asked) },
  replies: answers.map(({ text, author, at }) => ({
    timestamps: { publishedAt: iso(at) },
    author: { authorInfo: authorIdentifier(people[author % people.length]!) },
    plainText: text,
    richText: richText(text),
  })),
});

type Thread = ReturnType<typeof thread>;

const publishedAt = ({ timestamps }: Thread) => timestamps.publishedAt;
const answeredAt = ({ replies }: Thread) => replies[0]?.timestamps.publishedAt ?? '';
const latestFirst = (timeOf: (item: Thread) => string) => (a: Thread, b: Thread) => timeOf(b).localeCompare(timeOf(a));

/** Investors' questions about a strategy, with answers from its managers. */
export const threadsAbout = (world: World, strategyKey: string) => {
  const name = findStrategy(strategyKey)?.name ?? 'this strategy';
  const place = strategies.findIndex(({ key }) => key === strategyKey);
  const daysAgo = (days: number) => closeTime(lastClosedDay(world.begun) - days) - place * DAY;
  const makeThread = (question: string, submitter: string, age: number, ...answers: string[]) =>
    thread(
      `${strategyKey}:${age}`,
      question,
      submitter,
      daysAgo(age),
      answers.map((text, turn) => ({ text, author: age + turn, at: daysAgo(age - 1 - turn) })),
    );
  return [
    makeThread(
      `When do you sell a holding of ${name}?`,
      'Robin',
      8,
      'When the reasons for which we bought it no longer hold, not when its price has fallen.',
      'We also sell what has grown so large that the rest would no longer count.',
    ),
    makeThread(
      'How long should I stay invested?',
      'Sam',
      23,
      'At least five years. Over shorter times, swings can outweigh what is earned.',
    ),
    makeThread('Do you hold it yourselves?', 'Kim', 2),
  ];
};

const ANSWER =
  'Thank you for asking. We look at this every week: prices move quickly, reasons change slowly, and we act on the reasons.';

export const isAnswered = ({ now }: World, { answered }: Question) => answered <= now;

export const answererOf = ({ text }: Question) => people[text.length % people.length]!;

const threadOf = (world: World, question: Question) => {
  const { id, userId, text, asked, answered } = question;
  const submitter = world.investors.find((investor) => investor.userId === userId)!.firstName;
  const answers = isAnswered(world, question) ? [{ text: ANSWER, author: text.length, at: answered }] : [];
  return thread(id, text, submitter, asked, answers);
};

export const ownThreads = (world: World, { userId }: Investor) =>
  world.questions
    .filter((question) => question.userId === userId)
    .map((question) => threadOf(world, question))
    .sort(latestFirst(publishedAt));

/** Public questions, most recently answered first. */
export const publicThreads = (world: World) => {
  const names = new Set<string>();
  const fromPages = strategies
    .flatMap(({ key }) => threadsAbout(world, key))
    // The same question appears on several pages.
    .filter(({ question }) => !names.has(question) && names.add(question));
  const submitted = world.questions.filter((question) => isAnswered(world, question));
  return [...fromPages, ...submitted.map((question) => threadOf(world, question))]
    .filter(({ replies }) => replies.length)
    .sort(latestFirst(answeredAt));
};

/** Finds a public question, or one of the investor's own. */
export const findThread = ({ world, investor }: Context, questionId: string) =>
  [
    ...(investor ? ownThreads(world, investor) : []),
    ...publicThreads(world),
    ...strategies.flatMap(({ key }) => threadsAbout(world, key)),
  ].find((found) => found.questionId === questionId);

export const submitQuestion = (world: World, { userId }: Investor, text: string) => {
  world.questions.push({ id: newId('question'), userId, text, asked: world.now, answered: nextClose(world) });
};
