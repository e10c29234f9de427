import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { useReducedMotion } from '../../../platform/reducedMotion';

const { create, Types, Properties } = LayoutAnimation;
const easeInOut = create(250, Types.easeInEaseOut, Properties.opacity);

/** Lets the page slide into its new layout when what it waits for arrives, but not again when that changes. */
export const useAnimatedArrival = (isThere: boolean) => {
  const isReduced = useReducedMotion();
  const [hasArrived, setHasArrived] = useState(isThere);
  if (isThere && !hasArrived) {
    setHasArrived(true);
    if (!isReduced) LayoutAnimation.configureNext(easeInOut);
  }
};
