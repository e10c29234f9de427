/**
 * Removes the points inside horizontal parts of a line: the stepped line of net deposits has hundreds of them.
 * Only for paths of straight lines in absolute coordinates. Returns any other path unchanged.
 */
export const simplifyLinePath = (path: string) => {
  if (/[^MLe\d\s.,+-]/.test(path) || path.lastIndexOf('M') > 0) return path;
  const points = path.split(/(?=[ML])/).map((piece) => {
    const [x, y, ...rest] = piece
      .slice(1)
      .split(/[\s,]+/)
      .filter(Boolean);
    return { command: piece[0], x, y, isPoint: y !== undefined && rest.length === 0 };
  });
  if (!points.every(({ isPoint }) => isPoint)) return path;
  return points
    .filter(({ y }, index) => y !== points[index - 1]?.y || y !== points[index + 1]?.y)
    .map(({ command, x, y }) => `${command}${x},${y}`)
    .join('');
};
