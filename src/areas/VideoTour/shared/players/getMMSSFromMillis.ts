const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, '0');

/** For example "01:15" for 75 seconds. Hours are shown as minutes. */
export const getMMSSFromMillis = (millis: number) => {
  const seconds = millis / 1000;
  return `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;
};
