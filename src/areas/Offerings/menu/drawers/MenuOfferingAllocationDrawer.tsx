import type { ByMode } from '../../../../design/server/uiColor';
import { type FragmentType, getFragmentData } from '../../../../graphql/generated/typed';
import { MenuOfferingAllocationDrawerData_YourAllocationDrawer } from '../../../../graphql/typed/offerings';
import { SHARE } from '../colors.data';
import { AllocationDrawer } from './AllocationDrawer';
import type { OwnDrawerProps } from './BasicDisclosureDrawer';

type MenuOfferingAllocationDrawerProps = OwnDrawerProps & {
  drawerFragment: FragmentType<typeof MenuOfferingAllocationDrawerData_YourAllocationDrawer>;
};

export const MenuOfferingAllocationDrawer = ({ drawerFragment, ...drawer }: MenuOfferingAllocationDrawerProps) => {
  const { title, subtitle, assetBars } = getFragmentData(
    MenuOfferingAllocationDrawerData_YourAllocationDrawer,
    drawerFragment,
  );
  if (!title || !subtitle) return null;
  return (
    <AllocationDrawer
      {...drawer}
      header={title}
      subtitle={subtitle}
      entryPoint="velor_menu_managed_stocks_entrypoint"
      assetBars={(assetBars ?? []).map(({ assetTypeKey, amount, color }) => ({
        assetTypeKey: assetTypeKey ?? '',
        amount: amount ?? 0,
        // The fragment hides its fields in types only.
        color: (color as ByMode<string> | null) ?? SHARE,
      }))}
    />
  );
};
