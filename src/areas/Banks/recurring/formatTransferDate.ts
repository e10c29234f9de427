const DATE_IN_WORDS = /^\s*([A-Z][a-z]{2})[a-z]*\s+(\d{1,2},?)\s+(\d{4})\s*$/;

/** "September 15, 2024" becomes "Sep 15, 2024". Other texts stay unchanged. */
export const formatTransferDate = (value: string) => value.replace(DATE_IN_WORDS, '$1 $2 $3');
