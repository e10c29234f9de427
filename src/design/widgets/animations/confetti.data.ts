import { VelorColors } from '../../foundations/theme/legacyPalette.data';

const { 400: deep, 300: strong, 200: soft, 100: pale } = VelorColors.purple;

export const confettiColors = [deep, strong, soft, pale];
