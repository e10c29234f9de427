import { useEffect } from 'react';

import { admin } from '../../../../core/accounts/admin';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import type { DisabledExplainerFieldsFragment } from '../../../../graphql/generated/operations';

type EditProfileDrawerProps = {
  explainerMoreInfo: NonNullable<DisabledExplainerFieldsFragment['moreInfo']>;
  show: boolean;
  isLoadingProfiles: boolean;
  onDismiss: () => void;
  onPressEditProfile: () => void;
};

/** Explains why an asset type is disabled, with a link to the profile answers behind it. */
export const DisabledAssetTypeEditProfileDrawer = ({
  explainerMoreInfo: { title, description, primaryCTA, reviewProfileCTA },
  show,
  isLoadingProfiles,
  onDismiss,
  onPressEditProfile,
}: EditProfileDrawerProps) => {
  const dispatch = useDispatch();
  useEffect(() => {
    void logFailure(dispatch(admin.fetchProfiles()));
  }, [dispatch]);
  return (
    <Drawer show={show} onDismiss={onDismiss}>
      <Drawer.Header title={title} padBottom={false} />
      <Drawer.Text>{description}</Drawer.Text>
      <Spacer.V spacing={7} />
      <Buttons.Primary active text={primaryCTA ?? ''} onPress={onDismiss} />
      {reviewProfileCTA ? (
        <>
          <Spacer.V spacing={2} />
          <Buttons.Text
            text={reviewProfileCTA}
            textColor="text.primary"
            loading={isLoadingProfiles}
            onPress={onPressEditProfile}
          />
        </>
      ) : null}
    </Drawer>
  );
};
