import { useCallback } from 'react';

import { goToNews, goToPortfolioUpdates, goToUniversalContent } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';

type From = { entryPoint?: string };

export const useGoToUniversalContent = ({ universalContentId, entryPoint }: From & { universalContentId: string }) => {
  const dispatch = useDispatch();
  return useCallback(
    () => dispatch(goToUniversalContent({ universalContentId, entryPoint })),
    [dispatch, universalContentId, entryPoint],
  );
};

export const useGoToNewsScreen = ({ entryPoint, selectedFranchise = '' }: From & { selectedFranchise?: string }) => {
  const dispatch = useDispatch();
  return useCallback(
    () => dispatch(goToNews({ entryPoint, selectedFranchise })),
    [dispatch, entryPoint, selectedFranchise],
  );
};

export const useGoToPortfolioUpdatesScreen = ({ entryPoint }: From) => {
  const dispatch = useDispatch();
  return useCallback(() => dispatch(goToPortfolioUpdates({ entryPoint })), [dispatch, entryPoint]);
};
