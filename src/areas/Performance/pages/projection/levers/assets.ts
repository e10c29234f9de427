export interface AssetEntry {
  total: number | null;
  assetKey: string | null;
  assetLabel: string | null;
  color: string | null;
}

const byTotal = (assets: readonly AssetEntry[]) => [...assets].sort((a, b) => (b.total ?? 0) - (a.total ?? 0));

/** Each asset once: in the order of the ideal portfolio, as the current one names and colours it. */
export const mergeAssets = (ideal: readonly AssetEntry[], current: readonly AssetEntry[]) => [
  ...new Map([...byTotal(ideal), ...byTotal(current)].map((asset) => [asset.assetKey, asset])).values(),
];

const gap = 2;

/** How wide each part of a bar is, with a gap between neighbours. */
export const segmentWidths = (assets: readonly AssetEntry[], trackWidth: number) => {
  const sum = assets.reduce((total, asset) => total + (asset.total ?? 0), 0);
  const space = trackWidth - gap * (assets.length - 1);
  return assets.map((asset) => (sum ? ((asset.total ?? 0) / sum) * space : 0));
};
