import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';

/** Stands in for content that has nothing to show: one can go back from it. */
export const BlankPage = () => <SimplePage title="" />;
