import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';

/** Replaces content that has nothing to show. Has a back button. */
export const BlankPage = () => <SimplePage title="" />;
