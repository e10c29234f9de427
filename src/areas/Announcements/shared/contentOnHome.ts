import { admin } from '../../../core/accounts/admin';
import { useSelector } from '../../../core/store/hooks';
import { useHomeNotificationsQuery } from '../../../graphql/generated/operations';
import { createObservable, useObservable } from '../../../utils/observable';

type Options = Omit<NonNullable<Parameters<typeof useHomeNotificationsQuery>[0]>, 'variables'>;

/** Greeting, notifications and launch content of the home, for the selected account. */
export const useContentOnHome = (options?: Options) => {
  const accountId = useSelector((state) => admin.getSelectedOpenAccountId(state)) ?? undefined;
  return useHomeNotificationsQuery({ ...options, variables: { accountId } });
};

/** True while a takeover covers the home. Other content of the home is hidden then. */
export const globalIsShowingTakeover = createObservable(false);

export const useIsShowingTakeover = () => useObservable(globalIsShowingTakeover);
