/** Until 18 April money can still count for the year before. */
export const canContributeToLastYear = () => {
  const now = new Date();
  return now > new Date(now.getFullYear(), 0, 1) && now < new Date(now.getFullYear(), 3, 18, 23, 59, 59, 999);
};
