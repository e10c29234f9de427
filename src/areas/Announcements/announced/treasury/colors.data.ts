// The launch image is dark in both color modes.

export const SHADE = ['#0A1428E6', '#0A142866'] as const;
export const HAIRLINE = '#FFFFFF4D';
export const DISC = '#00000066';
export const ON_PICTURE = '#FFFFFF';
export const NIGHT = '#14284A';
export const ARCHES = ['#1B3560', '#234474', '#2D558B', '#3A68A3'] as const;
export const GLOW = '#F0C674';
