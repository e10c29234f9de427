import { createContext, type PropsWithChildren, useCallback, useContext, useMemo } from 'react';

import { useSelector, useStore } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/types';
import { useNavigation } from '../../../navigation/hooks';
import { usePageMemory } from '../../../navigation/pageMemory';
import { isJsonObject, textOf } from '../../../utils/json';
import { isValidInput } from '../sections/inputRules';
import type { RolloverPage, SectionOf } from './page';

// Each field has its own entry in page memory, so that typing re-renders only that field and the button.

type Input = { text: string; wasChanged: boolean; hasError: boolean };

type InitialInputs = {
  /** Flow values of the page. Other values start with empty inputs. */
  scope: string;
  /** Inputs from an earlier page. */
  texts: Record<string, string>;
};

const InitialInputsContext = createContext<InitialInputs>({ scope: '', texts: {} });

const keptFields = ['rolloverAccountNumber', 'rolloverNameOnAccount'];

const readTexts = (params: unknown) => {
  const accountInfo =
    isJsonObject(params) && isJsonObject(params.rolloverAccountInfo) ? params.rolloverAccountInfo : {};
  return Object.fromEntries(
    keptFields.flatMap((field) => {
      const text = textOf(accountInfo[field]);
      return text === undefined ? [] : [[field, text]];
    }),
  );
};

export const InputsProvider = ({ params, children }: PropsWithChildren<{ params?: unknown }>) => {
  const scope = JSON.stringify(params ?? {});
  const initial = useMemo(() => ({ scope, texts: readTexts(JSON.parse(scope)) }), [scope]);
  return <InitialInputsContext value={initial}>{children}</InitialInputsContext>;
};

const keyOf = ({ scope }: InitialInputs, id: string) => `${id} ${scope}`;

export const useInput = (id: string) => {
  const initial = useContext(InitialInputsContext);
  const first = initial.texts[id] ?? '';
  const begin = useCallback((): Input => ({ text: first, wasChanged: false, hasError: false }), [first]);
  return usePageMemory(begin, { key: keyOf(initial, id) });
};

const inputRowsOf = ({ bodySection }: RolloverPage) =>
  (bodySection ?? []).filter((section): section is SectionOf<'InputRow'> => section.__typename === 'InputRow');

const readInputs = (
  { pageMemory }: StoreState,
  pageKey: string,
  initial: InitialInputs,
  rows: SectionOf<'InputRow'>[],
) =>
  rows.map((row) => {
    const kept = pageMemory.pages[pageKey]?.[keyOf(initial, row.id)] as Input | undefined;
    return { row, text: kept?.text ?? initial.texts[row.id] ?? '', wasChanged: kept?.wasChanged ?? false };
  });

/** Whether all inputs are valid, and a function that reads them. */
export const useInputs = (page: RolloverPage) => {
  const { getState } = useStore();
  const initial = useContext(InitialInputsContext);
  const pageKey = useNavigation().state.key;
  const rows = useMemo(() => inputRowsOf(page), [page]);
  const isComplete = useSelector((state) => {
    const inputs = readInputs(state, pageKey, initial, rows);
    return inputs.some(({ wasChanged }) => wasChanged)
      ? inputs.every(({ row, text }) => isValidInput(row, text))
      : (page.primaryCta?.isEnabled ?? true);
  });
  // Leave out untouched empty fields: the page's action may already contain a value.
  const read = () => ({
    ...initial.texts,
    ...Object.fromEntries(
      readInputs(getState(), pageKey, initial, rows).flatMap(({ row, text, wasChanged }) =>
        text || wasChanged ? [[row.id, text]] : [],
      ),
    ),
  });
  return { isComplete, read };
};
