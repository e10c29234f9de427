import { ProfileRows } from './ProfileRows';
import { ProfilesPage } from './ProfilesPage';

export const ProfileList = () => <ProfilesPage title="Profiles" Body={<ProfileRows />} />;
