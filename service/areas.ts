import type { Area } from './area.ts';
import { modulesIn } from './folder.ts';

/** Each file of `areas/` brings its resolvers and routes, exported by its own name. A field or a route has one owner. */
export const areas = modulesIn('areas').map(([name, exported]) => {
  if (!exported[name]) throw new Error(`service/areas/${name}.ts exports no area "${name}"`);
  return exported[name] as Area;
});
