import { Spinner } from '../basics/VelorSpinner';
import { SimplePage } from '../simple-page/SimplePage';

const noScroll = { body: false };

/** A whole page that waits for its data. One can go back from it. */
export const LoadingComponent = () => <SimplePage title="" scroll={noScroll} Body={<Spinner flex={1} />} />;
