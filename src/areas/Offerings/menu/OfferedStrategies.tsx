import { type ComponentProps, type PropsWithChildren, useState } from 'react';

import { MenuOfferingAllocationDrawer } from './drawers/MenuOfferingAllocationDrawer';
import { OfferingSection } from './OfferingSection';
import { WhatYouGet } from './WhatYouGet';

type OfferedStrategiesProps = PropsWithChildren<{
  section?: ComponentProps<typeof WhatYouGet>['whatYouGetFragment'] | null;
  allocation?: ComponentProps<typeof MenuOfferingAllocationDrawer>['drawerFragment'] | null;
}>;

/** Strategies of an offering, and a drawer with the investor's own allocation. */
export const OfferedStrategies = ({ section, allocation, children }: OfferedStrategiesProps) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <OfferingSection feature="strategies" source={section}>
        <WhatYouGet whatYouGetFragment={section!} onClickCTA={() => setOpen(true)} />
        {children}
      </OfferingSection>
      <OfferingSection feature="allocation" source={allocation}>
        <MenuOfferingAllocationDrawer
          drawerFragment={allocation!}
          isDrawerOpen={isOpen}
          onDismiss={() => setOpen(false)}
        />
      </OfferingSection>
    </>
  );
};
