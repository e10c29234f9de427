import type { World } from './types.ts';

export const findAccount = (world: World, accountId: string) =>
  world.accounts.find((account) => account.accountId === accountId);

export const ownerOf = (world: World, accountId: string) => {
  const account = findAccount(world, accountId);
  return world.investors.find(({ userId }) => userId === account?.userId);
};
