import { createContext, type PropsWithChildren, useCallback, useContext, useMemo } from 'react';

import { useSelector, useStore } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/types';
import { useNavigation } from '../../../navigation/hooks';
import { usePageMemory } from '../../../navigation/pageMemory';
import { isJsonObject, textOf } from '../../../sdui/json';
import { isValidInput } from '../sections/inputRules';
import type { RolloverPage, SectionOf } from './page';

// What is typed on a page lies in its memory, each field by itself: a key draws its field and the button anew, nothing
// else.

type Input = { text: string; wasChanged: boolean; hasError: boolean };

type Given = {
  /** The flow values that the page was asked for with: with others it starts afresh. */
  scope: string;
  /** What was typed on an earlier page. */
  texts: Record<string, string>;
};

const GivenContext = createContext<Given>({ scope: '', texts: {} });

const fieldsThatGoOn = ['rolloverAccountNumber', 'rolloverNameOnAccount'];

const readTexts = (params: unknown) => {
  const known = isJsonObject(params) && isJsonObject(params.rolloverAccountInfo) ? params.rolloverAccountInfo : {};
  return Object.fromEntries(
    fieldsThatGoOn.flatMap((field) => {
      const text = textOf(known[field]);
      return text === undefined ? [] : [[field, text]];
    }),
  );
};

export const InputsOf = ({ params, children }: PropsWithChildren<{ params?: unknown }>) => {
  const scope = JSON.stringify(params ?? {});
  const given = useMemo(() => ({ scope, texts: readTexts(JSON.parse(scope)) }), [scope]);
  return <GivenContext value={given}>{children}</GivenContext>;
};

const keyOf = ({ scope }: Given, id: string) => `${id} ${scope}`;

export const useInput = (id: string) => {
  const given = useContext(GivenContext);
  const first = given.texts[id] ?? '';
  const begin = useCallback((): Input => ({ text: first, wasChanged: false, hasError: false }), [first]);
  return usePageMemory(begin, { key: keyOf(given, id) });
};

const inputRowsOf = ({ bodySection }: RolloverPage) =>
  (bodySection ?? []).filter((section): section is SectionOf<'InputRow'> => section.__typename === 'InputRow');

const readInputs = ({ pageMemory }: StoreState, pageKey: string, given: Given, rows: SectionOf<'InputRow'>[]) =>
  rows.map((row) => {
    const kept = pageMemory.pages[pageKey]?.[keyOf(given, row.id)] as Input | undefined;
    return { row, text: kept?.text ?? given.texts[row.id] ?? '', wasChanged: kept?.wasChanged ?? false };
  });

/** Whether the page's button can be pressed, and all that was typed, for the press. */
export const useInputs = (page: RolloverPage) => {
  const { getState } = useStore();
  const given = useContext(GivenContext);
  const pageKey = useNavigation().state.key;
  const rows = useMemo(() => inputRowsOf(page), [page]);
  const isComplete = useSelector((state) => {
    const inputs = readInputs(state, pageKey, given, rows);
    return inputs.some(({ wasChanged }) => wasChanged)
      ? inputs.every(({ row, text }) => isValidInput(row, text))
      : (page.primaryCta?.isEnabled ?? true);
  });
  // A field that nobody has touched says nothing: the page's action may know its text already.
  const read = () => ({
    ...given.texts,
    ...Object.fromEntries(
      readInputs(getState(), pageKey, given, rows).flatMap(({ row, text, wasChanged }) =>
        text || wasChanged ? [[row.id, text]] : [],
      ),
    ),
  });
  return { isComplete, read };
};
