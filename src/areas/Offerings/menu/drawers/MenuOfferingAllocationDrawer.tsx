/*
 * Adapts an allocation from the server to the general allocation drawer. It unmasks the fragment,
 * replaces nullable fields with defaults and passes the open state and the callback through
 * untouched.
 */
import type { ByMode } from '../../../../design/server/uiColor';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { SHARE } from '../colors.data';
import { AllocationDrawer } from './AllocationDrawer';
import type { OwnDrawerProps } from './BasicDisclosureDrawer';

const MenuOfferingAllocationDrawerData_YourAllocationDrawer = graphql(`
  fragment MenuOfferingAllocationDrawerData_YourAllocationDrawer on YourManagedStocksAllocationDrawer {
    title
    subtitle
    assetBars {
      assetTypeKey
      amount
      color {
        ...UiColor_Fragment
      }
    }
  }
`);

type MenuOfferingAllocationDrawerProps = OwnDrawerProps & {
  drawerFragment: FragmentType<typeof MenuOfferingAllocationDrawerData_YourAllocationDrawer>;
};

export const MenuOfferingAllocationDrawer = ({ drawerFragment, ...drawer }: MenuOfferingAllocationDrawerProps) => {
  const { title, subtitle, assetBars } = getFragmentData(
    MenuOfferingAllocationDrawerData_YourAllocationDrawer,
    drawerFragment,
  );
  // Both texts are required here, although AllocationDrawer itself would accept a missing
  // subtitle. An empty string counts as missing.
  if (!title || !subtitle) return null;
  // A null list becomes an empty one, so the drawer opens without shares. In a single share, a
  // null key becomes '', a null amount 0 and a null color SHARE, which has a value for light and
  // dark.
  return (
    <AllocationDrawer
      {...drawer}
      header={title}
      subtitle={subtitle}
      entryPoint="velor_menu_managed_stocks_entrypoint"
      assetBars={(assetBars ?? []).map(({ assetTypeKey, amount, color }) => ({
        assetTypeKey: assetTypeKey ?? '',
        amount: amount ?? 0,
        // Fragment masking exists in types only: the fields are there.
        color: (color as ByMode<string> | null) ?? SHARE,
      }))}
    />
  );
};
