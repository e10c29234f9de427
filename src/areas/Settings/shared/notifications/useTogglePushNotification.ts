import { useCallback } from 'react';

import { logFailure } from '../../../../core/store/logFailure';
import { SAFE_TO_RETRY } from '../../../../core/timeLimits';
import { useTogglePushNotificationStatusMutation } from '../../../../graphql/generated/operations';

/** Switches a topic on or off. All its switches change at once, and back if the request fails. */
export const useTogglePushNotification = () => {
  const [toggle] = useTogglePushNotificationStatusMutation();
  return useCallback(
    ({ id, isToggledOn }: { id: string; isToggledOn?: boolean | null }) => {
      const next = !isToggledOn;
      const answer = { __typename: 'NotificationToggle', id, isToggledOn: next } as const;
      const change = toggle({
        variables: { toggleGroupName: id, isToggledOn: next },
        optimisticResponse: { __typename: 'Mutation', togglePushNotificationStatus: answer },
        context: SAFE_TO_RETRY,
      });
      void logFailure(change, 'A notification could not be switched');
    },
    [toggle],
  );
};
