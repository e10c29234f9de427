type Named = { name: string };

/**
 * Merges one kind of registration from all areas. Throws if two areas use the same name, because one would hide the
 * other.
 */
export const gather = <Area extends Named, Value>(
  what: string,
  areas: Area[],
  pick: (area: Area) => Record<string, Value> | undefined,
) => {
  const givers = new Map<string, string>();
  const all: Record<string, Value> = {};
  for (const area of areas) {
    for (const [name, value] of Object.entries(pick(area) ?? {})) {
      const other = givers.get(name);
      if (other) throw new Error(`${other} and ${area.name} both give the ${what} ${name}`);
      givers.set(name, area.name);
      all[name] = value;
    }
  }
  return all;
};
