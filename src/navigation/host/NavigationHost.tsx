import { CommonActions, NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';

import { drawNavigator } from './drawNavigator';
import { HostContext, type NavigationSource } from './HostContext';
import { libraryState, type LibraryState } from './libraryState';
import { useLibraryTheme } from './useLibraryTheme';

/** Renders a navigation state that lives elsewhere, and sends it the user's navigation. */
export const NavigationHost = ({ root, getState, dispatch, subscribe }: NavigationSource) => {
  const container = useNavigationContainerRef();
  const state = useSyncExternalStore(subscribe, getState);
  const adopted = useRef<LibraryState>(undefined);
  const adopt = useCallback(() => {
    const wanted = libraryState(root, getState());
    if (!container.isReady() || wanted === adopted.current) return;
    adopted.current = wanted;
    container.dispatch({ ...CommonActions.reset(wanted as never), target: container.getRootState()?.key });
  }, [container, root, getState]);
  useLayoutEffect(adopt, [adopt, state]);

  const host = useMemo(
    () => ({ root, getState, dispatch, subscribe, adopt }),
    [root, getState, dispatch, subscribe, adopt],
  );
  const [initialState] = useState(() => libraryState(root, state));
  const [Root] = useState(() => drawNavigator(root));
  return (
    <HostContext value={host}>
      <NavigationContainer
        ref={container}
        theme={useLibraryTheme()}
        onReady={adopt}
        initialState={initialState as never}
        documentTitle={{ enabled: false }}
      >
        <Root />
      </NavigationContainer>
    </HostContext>
  );
};
