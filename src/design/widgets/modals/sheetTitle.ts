import { createContext, useContext } from 'react';

/** Id for a title that names its sheet. */
export const SheetTitleId = createContext<string | undefined>(undefined);

export const useSheetTitleId = () => useContext(SheetTitleId);
