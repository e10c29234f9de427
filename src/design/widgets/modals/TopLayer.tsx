import { createContext, type PropsWithChildren, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOutOfReach } from '../../../platform/outOfReach';

type Modal = object;

type Layer = { content: ReactNode; front: Modal | undefined; enter: (modal: Modal) => () => void };

const LayerContext = createContext<Layer | null>(null);

type TopLayerProps = PropsWithChildren<{
  /** While there is any, what lies beneath is out of reach. */
  content: ReactNode;
  /** The content stays, but can't be seen. */
  isHidden?: boolean;
}>;

/** Draws its content above everything: over the app, or over the newest modal, since modals lie above the app. */
export const TopLayer = ({ content, isHidden = false, children }: TopLayerProps) => {
  const [modals, setModals] = useState<readonly Modal[]>([]);
  const [enter] = useState(() => (modal: Modal) => {
    setModals((others) => [...others, modal]);
    return () => setModals((all) => all.filter((other) => other !== modal));
  });
  const front = modals.at(-1);
  return (
    <LayerContext value={useMemo(() => ({ content, front, enter }), [content, front, enter])}>
      <View {...useOutOfReach(Boolean(content) && !front && !isHidden)} style={styles.fill}>
        {children}
      </View>
      {!front && content}
    </LayerContext>
  );
};

/** For a modal: the content of the top layer while this modal is in front. */
export const useTopLayer = () => {
  const layer = useContext(LayerContext);
  const [modal] = useState<Modal>(() => ({}));
  const enter = layer?.enter;
  useEffect(() => enter?.(modal), [enter, modal]);
  return layer?.front === modal && layer.content;
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
