import { useColor } from '../../../design/foundations/theme/colors';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';

const sizes = {
  small: { width: 43, height: 15, marginTop: 2 },
  // Same height as the line that replaces it.
  large: { width: 95, height: 20, marginTop: 6, marginBottom: 4 },
};

/** Placeholder for a change until its periods are loaded. */
export const PerformanceLoaderBox = ({ variant = 'small' }: { variant?: keyof typeof sizes }) => (
  <LoaderBox animated style={[sizes[variant], { backgroundColor: useColor('surface.divider'), borderRadius: 4 }]} />
);
