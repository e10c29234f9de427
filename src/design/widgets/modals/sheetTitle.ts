import { createContext, useContext } from 'react';

/** The id under which a title on a sheet gives the sheet its name. */
export const SheetTitleId = createContext<string | undefined>(undefined);

export const useSheetTitleId = () => useContext(SheetTitleId);
