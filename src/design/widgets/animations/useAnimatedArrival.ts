import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { useReducedMotion } from '../../../platform/reducedMotion';

const { create, Types, Properties } = LayoutAnimation;
const easeInOut = create(250, Types.easeInEaseOut, Properties.opacity);

/** Animates the page's layout when its data arrives, but not on later changes. */
export const useAnimatedArrival = (isThere: boolean) => {
  const isReduced = useReducedMotion();
  const [hasArrived, setHasArrived] = useState(isThere);
  if (isThere && !hasArrived) {
    setHasArrived(true);
    if (!isReduced) LayoutAnimation.configureNext(easeInOut);
  }
};
