const TAIL = 4;

/** Shortens a name in the middle, so that its end and extension stay visible. */
export const truncateFilename = (name: string, maximum = 24) => {
  if (name.length <= maximum) return name;
  const [, extension = ''] = /[^]\.([^.]{1,12})$/.exec(name) ?? [];
  const end = extension && `.${extension}`;
  const stem = end ? name.slice(0, -end.length) : name;
  const kept = maximum - TAIL - '...'.length - end.length;
  return kept > 0 ? `${stem.slice(0, kept)}...${stem.slice(-TAIL)}${end}` : name.slice(0, maximum);
};
