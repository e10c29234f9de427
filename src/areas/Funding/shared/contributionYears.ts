/** Money can count for last year until 18 April. */
export const canContributeToLastYear = () => {
  const now = new Date();
  return now > new Date(now.getFullYear(), 0, 1) && now < new Date(now.getFullYear(), 3, 18, 23, 59, 59, 999);
};
