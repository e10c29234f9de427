import { createContext, type PropsWithChildren, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useInert } from '../../../platform/inert';

type Modal = object;

type Layer = { content: ReactNode; front: Modal | undefined; enter: (modal: Modal) => () => void };

const LayerContext = createContext<Layer | null>(null);

type TopLayerProps = PropsWithChildren<{
  /** While there is content, everything behind it is inaccessible. */
  content: ReactNode;
  /** Keeps the content mounted but invisible. */
  isHidden?: boolean;
}>;

/** Renders content above everything: in the newest modal if one is open, because modals appear above the app. */
export const TopLayer = ({ content, isHidden = false, children }: TopLayerProps) => {
  const [modals, setModals] = useState<readonly Modal[]>([]);
  const [enter] = useState(() => (modal: Modal) => {
    setModals((others) => [...others, modal]);
    return () => setModals((all) => all.filter((other) => other !== modal));
  });
  const front = modals.at(-1);
  return (
    <LayerContext value={useMemo(() => ({ content, front, enter }), [content, front, enter])}>
      <View {...useInert(Boolean(content) && !front && !isHidden)} style={styles.fill}>
        {children}
      </View>
      {!front && content}
    </LayerContext>
  );
};

/** Registers a modal and returns the top layer's content while this modal is in front. */
export const useTopLayer = () => {
  const layer = useContext(LayerContext);
  const [modal] = useState<Modal>(() => ({}));
  const enter = layer?.enter;
  useEffect(() => enter?.(modal), [enter, modal]);
  return layer?.front === modal && layer.content;
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
