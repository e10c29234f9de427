import type { Params } from './types';

/**
 * Parameters of each route's page. Each area adds its own where it registers the route:
 *
 *     declare module './routes' {
 *       interface RouteParams { Manager: { strategyKey: string }; Managers: NoParams }
 *     }
 */
export interface RouteParams {
  // Planned routes without a page: navigating there does nothing.
  'TargetPortfolio/Main': Params;
  WealthVisualizer: Params;
}

export type NoParams = Record<never, never>;

/**
 * For a list of routes: `interface RouteParams extends WithoutParams<typeof names>`. Explicit entries take precedence.
 */
export type WithoutParams<Names extends readonly string[]> = Record<Names[number], NoParams>;

export type RouteName = keyof RouteParams;

/** Routes that need no parameters. */
export type PlainRouteName = {
  [Name in RouteName]: NoParams extends RouteParams[Name] ? Name : never;
}[RouteName];

/** Parameters accepted for a route; none if its page reads none. */
export type ParamsFor<Name extends RouteName> = keyof RouteParams[Name] extends never
  ? Record<string, never>
  : RouteParams[Name];
