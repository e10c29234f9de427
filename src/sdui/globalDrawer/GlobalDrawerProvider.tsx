import { type ComponentType, type PropsWithChildren, useEffect, useRef, useState } from 'react';

import { useForgetOnSignOut } from '../../core/graphql/useForgetOnSignOut';
import { whenUnlocked } from '../../core/session';
import { logFailure } from '../../core/store/logFailure';
import { ErrorBoundary } from '../../navigation/boundaries/ErrorBoundary';
import type { JsonObject } from '../json';
import { type DrawerControls, getGlobalDrawer } from './registry';
import { GlobalDrawerContext, setOpenDrawer } from './useGlobalDrawer';

type Held = { Drawer: ComponentType<DrawerControls>; drawerId: string; props?: JsonObject; show: boolean };

/** Duration of the closing animation. */
const CLOSING_TIME = 500;

/** Replaces a drawer that failed to render and therefore can't be closed. */
const FailedDrawer = ({ onDrop }: { onDrop: () => void }) => {
  useEffect(onDrop, [onDrop]);
  return null;
};

/** Holds one drawer at most: a new one replaces the old one immediately. */
const useHeldDrawer = () => {
  const [held, setHeld] = useState<Held | null>(null);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const opened = useRef(0);
  useEffect(() => () => clearTimeout(closing.current), []);

  const [actions] = useState(() => {
    const open = async (drawerId: string, props?: JsonObject) => {
      const opening = ++opened.current;
      const Drawer = await getGlobalDrawer(drawerId);
      if (!Drawer) return;
      whenUnlocked(() => {
        if (opening !== opened.current) return;
        clearTimeout(closing.current);
        setHeld({ Drawer, drawerId, props, show: true });
      });
    };
    const drop = () => setHeld(null);
    const forget = () => {
      opened.current += 1;
      drop();
    };
    return {
      drop,
      forget,
      openDrawer: (drawerId: string, props?: JsonObject) => void logFailure(open(drawerId, props)),
      closeDrawer: () => {
        setHeld((drawer) => drawer && { ...drawer, show: false });
        clearTimeout(closing.current);
        closing.current = setTimeout(drop, CLOSING_TIME);
      },
    };
  });
  useForgetOnSignOut(actions.forget);
  useEffect(() => setOpenDrawer(actions.openDrawer), [actions]);
  return { held, actions };
};

export const GlobalDrawerProvider = ({ children }: PropsWithChildren) => {
  const { held, actions } = useHeldDrawer();
  return (
    <GlobalDrawerContext.Provider value={actions}>
      {children}
      {held && (
        <ErrorBoundary
          key={held.drawerId}
          fallback={<FailedDrawer onDrop={actions.drop} />}
          context={{ drawer: { drawerId: held.drawerId } }}
          tags={{ feature: 'global-drawer', service: 'Components' }}
        >
          <held.Drawer {...held.props} show={held.show} onDismiss={actions.closeDrawer} />
        </ErrorBoundary>
      )}
    </GlobalDrawerContext.Provider>
  );
};
