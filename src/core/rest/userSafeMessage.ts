/** Gives an error a text that can be shown in place of its own message. */
export const attachUserSafeMessage = <E extends object>(error: E, userSafeMessage: string) =>
  Object.assign(error, { userSafeMessage });

export const getUserSafeMessage = (error: unknown) => {
  const message = (error as { userSafeMessage?: unknown } | undefined | null)?.userSafeMessage;
  return typeof message === 'string' ? message : undefined;
};
