/** Calendar day in New York, regardless of the device's time zone: banks and markets use it. */
export const newYorkDay = (moment: Date) => {
  const parts = new Intl.DateTimeFormat('en-US', {
    timeZone: 'America/New_York',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
  }).formatToParts(moment);
  const read = (wanted: 'year' | 'month' | 'day') => Number(parts.find(({ type }) => type === wanted)?.value);
  return new Date(read('year'), read('month') - 1, read('day'));
};
