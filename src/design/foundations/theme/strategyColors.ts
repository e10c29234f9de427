import { withHexOpacity } from './palettes';

export const useStocksAccentColor_SHOULD_COME_FROM_SERVER = (opacity?: number) => withHexOpacity('#5E8BFF', opacity);

export const STOCK_HIGHLIGHT_COLOR = '#DFE8FF';
