export interface AssetEntry {
  total: number | null;
  assetKey: string | null;
  assetLabel: string | null;
  color: string | null;
}

const byTotal = (assets: readonly AssetEntry[]) => [...assets].sort((a, b) => (b.total ?? 0) - (a.total ?? 0));

/** Merges the assets of both portfolios: order of the ideal one, names and colours of the current one. */
export const mergeAssets = (ideal: readonly AssetEntry[], current: readonly AssetEntry[]) => [
  ...new Map([...byTotal(ideal), ...byTotal(current)].map((asset) => [asset.assetKey, asset])).values(),
];

const gap = 2;

/** Widths of the parts of a bar, with a gap between them. */
export const segmentWidths = (assets: readonly AssetEntry[], trackWidth: number) => {
  const sum = assets.reduce((total, asset) => total + (asset.total ?? 0), 0);
  const space = trackWidth - gap * (assets.length - 1);
  return assets.map((asset) => (sum ? ((asset.total ?? 0) / sum) * space : 0));
};
