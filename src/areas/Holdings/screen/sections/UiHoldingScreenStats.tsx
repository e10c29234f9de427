import { Fragment } from 'react';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiHoldingScreenStatsFieldsFragment } from '../../../../graphql/generated/operations';
import SectionTitleRow from '../../../Strategy/shared/SectionTitleRow';
import { DetailRow } from './DetailRow';

type Section = UiHoldingScreenStatsFieldsFragment;

/** Key figures of a holding. */
export const UiHoldingScreenStats = ({ section: { title, subtitle, performanceStatsMeta } }: { section: Section }) => (
  <>
    <SectionTitleRow title={title} subtitle={subtitle} />
    <VelorPadded horizontalOnly useFlex={false}>
      <Spacer.V spacing={4} />
      {performanceStatsMeta?.map((stat, index) => (
        <Fragment key={index}>
          {index > 0 && <Spacer.V spacing={6} />}
          <DetailRow {...stat} />
        </Fragment>
      ))}
    </VelorPadded>
  </>
);
