/*
 * Fills the logo row of the home screen with two pills. The flag HIDE_MIVO decides whether the
 * first is for contact or for questions, with questions as the default, and the second leads to
 * the activity center.
 */
import { memo } from 'react';

import { HIDE_MIVO } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { AskVelorPill } from '../../../Content/shared/AskVelorPill';
import { ContactUsPill } from '../../../Support/shared/ContactUsPill';
import { HomeLogoRow } from '../../HomeLogoRow';
import ActivityCenterEntrypoint from './ActivityCenterEntrypoint';

export const BlendedHomeHeader = memo(() => {
  const hidesQuestions = useFeatureFlag(HIDE_MIVO, false);
  return (
    <HomeLogoRow>
      {hidesQuestions ? <ContactUsPill /> : <AskVelorPill text="Ask Velor" />}
      <ActivityCenterEntrypoint />
    </HomeLogoRow>
  );
});
