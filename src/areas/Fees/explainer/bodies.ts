/*
 * Describes the JSON bodies of the fee pages and checks them at run time. Small tests for text,
 * lists and optional values are combined by objectWith into tests for the parts of a page, and
 * these into one guard per page. readBody removes the nulls, then applies the guard the caller
 * passes in. The static types are written by hand beside the tests and the compiler doesn't
 * compare the two, so a changed field has to be changed in both places.
 */
import { isJsonObject, withoutNulls } from '../../../utils/json';
import type { FaqAnswerNode } from '../shared/FaqAnswerNodeItem';

// The service sends these pages as untyped JSON. A body with an invalid part counts as missing.

type Test = (value: unknown) => boolean;

const isText: Test = (value) => typeof value === 'string';
const isFilledText: Test = (value) => isText(value) && value !== '';
/**
 * An empty list passes, because `every` is true for it. One bad item fails the whole list.
 */
const listOf =
  (test: Test): Test =>
  (value) =>
    Array.isArray(value) && value.every(test);
/**
 * Only undefined counts as absent. A null goes on to the test and usually fails there, which is
 * why readBody strips nulls first.
 */
const optional =
  (test: Test): Test =>
  (value) =>
    value === undefined || test(value);
/**
 * Fields that aren't named are ignored. A missing field reaches its test as undefined, so it is
 * required unless that test is wrapped in `optional`.
 */
const objectWith =
  (fields: Record<string, Test>): Test =>
  (value) =>
    isJsonObject(value) && Object.entries(fields).every(([name, test]) => test(value[name]));

/** Text of any kind, including kinds that this version can't render. */
export const isContentNode = objectWith({ text: isText, type: Boolean });
export const isContentNodeList = listOf(isContentNode);

/**
 * Typed as unknown[] so that `includes` accepts a value of any type.
 */
const answerKinds: unknown[] = ['header', 'markdownText', 'link', 'text'];

/**
 * Stricter than isContentNode: `{ type: 'video', text: 'A' }` passes there but fails here, and so
 * does an empty text.
 */
export const isFaqAnswerNode = (value: unknown): value is FaqAnswerNode =>
  objectWith({ text: isFilledText, type: (type) => answerKinds.includes(type) })(value);

/**
 * `typeof null` is 'object', so null has to be excluded separately.
 */
const isLink = objectWith({ text: isText, action: (action) => typeof action === 'object' && action !== null });

/**
 * Only links need an action. Other kinds, even unknown ones, pass with any text, so `{ type:
 * 'video', text: '' }` is accepted in an answer.
 */
export const isAnswerNode: Test = (value) =>
  isJsonObject(value) && (value.type === 'link' ? isLink(value) : isContentNode(value));

/** Cell of a fee table. `fee` is a fraction; without it the fee is unknown. */
export type Fee = { fee?: number; feeLabel?: string; disclaimerId?: string };
export type FeeLabel = { key: string; label: string };
export type FeeDisclaimer = { disclaimerId: string; symbol?: string; disclaimer: string | FaqAnswerNode[] };
export type StrategyFeeScheduleItem = {
  strategyKey: string;
  displayName: string;
  organizationDisplayName?: string;
  fees: Record<string, Fee>;
};

/**
 * A number is required, not converted: the string '0.0025' makes the fee invalid, and with it the
 * whole schedule.
 */
export const isFee = objectWith({ fee: optional((fee) => typeof fee === 'number'), disclaimerId: optional(isText) });

export const isStrategyFeeScheduleItem = objectWith({
  strategyKey: isFilledText,
  displayName: isFilledText,
  // An empty object passes, as a strategy may come without fees; an array must not.
  fees: (fees) => isJsonObject(fees) && Object.values(fees).every(isFee),
});

export const isFeeLabel = objectWith({ key: isFilledText, label: isFilledText });

export const isFeeDisclaimer = objectWith({
  disclaimerId: isFilledText,
  // An empty string fails both alternatives, since it is neither filled nor a list.
  disclaimer: (disclaimer) => isFilledText(disclaimer) || isContentNodeList(disclaimer),
});

export type FeesScheduleScreenContent = {
  strategiesFees: StrategyFeeScheduleItem[];
  feesLabels: FeeLabel[];
  feesDisclaimers?: FeeDisclaimer[];
  intro?: unknown[] | false | 0 | '';
};

const hasScheduleFields = objectWith({
  strategiesFees: listOf(isStrategyFeeScheduleItem),
  feesLabels: listOf(isFeeLabel),
  feesDisclaimers: optional(listOf(isFeeDisclaimer)),
  // Takes anything falsy or an array, but not the string 'Fees'. The entries aren't checked here,
  // because Intro filters them when it renders.
  intro: (intro) => !intro || Array.isArray(intro),
});

export const isFeesScheduleScreenContent = (value: unknown): value is FeesScheduleScreenContent =>
  hasScheduleFields(value);

export type FeeTier = { fee: string; threshold: string };
export type ContentCallout = { title: string; badge?: string; body?: FaqAnswerNode[] };
export type VelorFeesScreenContent = {
  feeTiers?: FeeTier[];
  benefits?: { text: string }[];
  callout?: ContentCallout;
  info?: { title: string; body: FaqAnswerNode[] };
};

export const isFeeTier = objectWith({ fee: isText, threshold: isText });

/**
 * Accepts either one default image or a pair for light and dark. With `light` alone neither
 * alternative holds, and the page is rejected.
 */
const isSduiImageAsset = objectWith({
  assetUri: (uri) => objectWith({ default: isText })(uri) || objectWith({ light: isText, dark: isText })(uri),
});

export const isContentCallout = objectWith({
  title: isText,
  badge: optional(isText),
  body: optional(listOf(isFaqAnswerNode)),
  backgroundImage: optional(isSduiImageAsset),
});

/**
 * Every section is optional, so `{}` is a valid page. A section that is present must be complete:
 * `info` needs both its title and its body.
 */
const hasVelorFeesFields = objectWith({
  feeTiers: optional(listOf(isFeeTier)),
  benefits: optional(isContentNodeList),
  callout: optional(isContentCallout),
  info: optional(objectWith({ title: isText, body: listOf(isFaqAnswerNode) })),
});

export const isVelorFeesScreenContent = (value: unknown): value is VelorFeesScreenContent => hasVelorFeesFields(value);

export type FeesFaqQuestion = { question: string; answer: FaqAnswerNode[]; initiallyExpanded?: boolean };
export type FeesFaqScreenContent = {
  questions: FeesFaqQuestion[];
  intro?: FaqAnswerNode[];
  disclaimer?: FaqAnswerNode[];
};

export const isFeesFaqQuestion = objectWith({ question: isText, answer: listOf(isAnswerNode) });

/**
 * Intro and disclaimer are held to the four known kinds, answers are not: a 'video' node is fine
 * in an answer but rejects the page when it stands in the intro.
 */
const hasFaqFields = objectWith({
  questions: listOf(isFeesFaqQuestion),
  intro: optional(listOf(isFaqAnswerNode)),
  disclaimer: optional(listOf(isFaqAnswerNode)),
});

export const isFeesFaqScreenContent = (value: unknown): value is FeesFaqScreenContent => hasFaqFields(value);

/** Returns the body without its null fields, if it is valid. */
export const readBody = <Body>(body: unknown, isBody: (value: unknown) => value is Body): Body | undefined => {
  // The guard checks the same stripped value that is returned, so a `badge: null` reaches the
  // caller as a missing field.
  const present = withoutNulls(body);
  return isBody(present) ? present : undefined;
};
