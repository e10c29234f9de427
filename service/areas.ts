import type { Area } from './area.ts';
import { modulesIn } from './folder.ts';

/**
 * Each file in `areas/` exports its resolvers and routes under the file's name. Only one area may own a field or route.
 */
export const areas = modulesIn('areas').map(([name, exported]) => {
  if (!exported[name]) throw new Error(`service/areas/${name}.ts exports no area "${name}"`);
  return exported[name] as Area;
});
