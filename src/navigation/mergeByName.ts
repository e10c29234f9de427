type Named = { name: string };

/**
 * Merges one kind of registration from all areas. Throws if two areas use the same name, because one would hide the
 * other.
 */
export const mergeByName = <Area extends Named, Value>(
  what: string,
  areas: Area[],
  pick: (area: Area) => Record<string, Value> | undefined,
) => {
  const owners = new Map<string, string>();
  const all: Record<string, Value> = {};
  for (const area of areas) {
    for (const [name, value] of Object.entries(pick(area) ?? {})) {
      const other = owners.get(name);
      if (other) throw new Error(`${other} and ${area.name} both give the ${what} ${name}`);
      owners.set(name, area.name);
      all[name] = value;
    }
  }
  return all;
};
