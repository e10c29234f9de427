export type Params = Record<string, unknown>;

/** A route that is itself a navigator has `index` and `routes`. */
export type Route = { key: string; routeName: string; params?: Params; index?: number; routes?: Route[] };

export type NavState = { key: string; index: number; routes: Route[] };

/** Initial route for a reset. */
type RouteStart = { routeName: string; params?: Params };

export type NavAction =
  | { type: 'Navigation/NAVIGATE'; routeName: string; params?: Params; key?: string }
  | { type: 'Navigation/PUSH' | 'Navigation/REPLACE'; routeName: string; params?: Params }
  | { type: 'Navigation/POP_TO_TOP' }
  | { type: 'Navigation/POP'; n?: number }
  | { type: 'Navigation/BACK'; key?: string; immediate?: boolean }
  | { type: 'Navigation/CLOSE'; keys: string[] }
  | { type: 'Navigation/JUMP_TO'; routeName: string }
  | { type: 'Navigation/RESET'; key?: string; index: number; actions: RouteStart[] }
  | { type: 'Navigation/SET_PARAMS'; key: string; params: Params };
