/*
 * Carries the autoplay choice down to the recap; the default is an empty object.
 */
import { createContext, useContext } from 'react';

type RecapContext = { autoplayVideo?: boolean };

const Context = createContext<RecapContext>({});

export const PortfolioRecapContextProvider = Context.Provider;
export const usePortfolioRecapContext = () => useContext(Context);
