import type { Act } from './screen.ts';

/** The fewest of the last steps after which it happens again, and of them only those that it takes. */
export const shrink = async <Step extends Act>(steps: Step[], happens: (steps: Step[]) => Promise<boolean>) => {
  for (const count of [3, 6, 12, 25, 50, 100, steps.length]) {
    let left = steps.slice(-count);
    if (!(await happens(left))) continue;
    for (let place = left.length - 2; place >= 0 && left.length <= 50; place--) {
      const fewer = left.toSpliced(place, 1);
      if (await happens(fewer)) left = fewer;
    }
    return left;
  }
  return undefined;
};
