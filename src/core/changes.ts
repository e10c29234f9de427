let changes = 0;

/** Number of changes so far. If it has grown since a request was sent, the response may lack the newest change. */
export const countChanges = () => changes;

/** Call when a mutation or a REST change has ended, even in an error, and when the service reports a change. */
export const noteChange = () => {
  changes += 1;
};
