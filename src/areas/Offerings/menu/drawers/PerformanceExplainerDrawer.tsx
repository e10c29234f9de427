/*
 * Fills the basic disclosure drawer with one block per strategy, giving its name, the date of its
 * figures and an optional explanation. The general disclosure text follows these blocks, since
 * BasicDisclosureDrawer puts its children before the body.
 */
import { Fragment } from 'react';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorBold, VelorText } from '../../../../design/foundations/text/Text';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { BasicDisclosureDrawer, type OwnDrawerProps } from './BasicDisclosureDrawer';

/**
 * The fragment is on the whole section and not on the config inside it. The parent can thus pass
 * its section as it is, and a null config is dealt with here.
 */
const WhatYouGetData_PerformanceDisclosureConfig = graphql(`
  fragment WhatYouGetData_PerformanceDisclosureConfig on WhatYouGetSection {
    performanceDisclosureConfig {
      title
      body
      strategyPerformanceConfig {
        strategyDisplayName
        performanceAsOfPrettyDate
        strategyPerformanceDisclosureBody
      }
    }
  }
`);

type PerformanceExplainerDrawerProps = OwnDrawerProps & {
  data: FragmentType<typeof WhatYouGetData_PerformanceDisclosureConfig>;
};

/** Date and meaning of the strategies' performance figures. */
export const PerformanceExplainerDrawer = ({ data, ...drawer }: PerformanceExplainerDrawerProps) => {
  const config = getFragmentData(WhatYouGetData_PerformanceDisclosureConfig, data).performanceDisclosureConfig;
  // Without a config the drawer still renders, with no blocks, title or body. A strategy's
  // explanation brings its own spacer, so a missing one doesn't leave a double gap.
  return (
    <BasicDisclosureDrawer {...drawer} title={config?.title} body={config?.body}>
      {config?.strategyPerformanceConfig?.map(
        ({ strategyDisplayName, performanceAsOfPrettyDate, strategyPerformanceDisclosureBody }, index) => (
          <Fragment key={index}>
            <VelorText.BodyOne color="text.secondary">
              <VelorBold>{strategyDisplayName}</VelorBold>
              {` - Last Updated on ${performanceAsOfPrettyDate ?? ''}`}
            </VelorText.BodyOne>
            <Spacer.V spacing={2} />
            {strategyPerformanceDisclosureBody ? (
              <>
                <VelorText.BodyOne color="text.secondary">{strategyPerformanceDisclosureBody}</VelorText.BodyOne>
                <Spacer.V spacing={2} />
              </>
            ) : null}
          </Fragment>
        ),
      )}
    </BasicDisclosureDrawer>
  );
};
