/** Attaches a text that can be shown instead of the error's own message. */
export const attachUserSafeMessage = <E extends object>(error: E, userSafeMessage?: string) =>
  Object.assign(error, { userSafeMessage });

export const getUserSafeMessage = (error: unknown) => {
  const message = (error as { userSafeMessage?: unknown } | undefined | null)?.userSafeMessage;
  return typeof message === 'string' ? message : undefined;
};
