import { HIDE_MIVO } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { HomeLogoRow } from '../../HomeLogoRow';
import { AskVelorPill, ContactUsPill } from '../../ports';
import ActivityCenterEntrypoint from './ActivityCenterEntrypoint';

export const BlendedHomeHeader = () => {
  const hidesQuestions = useFeatureFlag(HIDE_MIVO, false);
  return (
    <HomeLogoRow>
      {hidesQuestions ? <ContactUsPill /> : <AskVelorPill text="Ask Velor" />}
      <ActivityCenterEntrypoint />
    </HomeLogoRow>
  );
};
