import { Spinner } from '../basics/VelorSpinner';
import { SimplePage } from '../simple-page/SimplePage';

const noScroll = { body: false };

/** Loading page with a way back. */
export const LoadingComponent = () => <SimplePage title="" scroll={noScroll} Body={<Spinner flex={1} />} />;
