import type { Params } from './types';

/**
 * What the page of each route reads, by the route's name. Each area adds its own where it registers them:
 *
 *     declare module './routes' {
 *       interface RouteParams { Manager: { strategyKey: string }; Managers: NoParams }
 *     }
 */
export interface RouteParams {
  // No page will have these names: going there changes nothing.
  'TargetPortfolio/Main': Params;
  WealthVisualizer: Params;
}

export type NoParams = Record<never, never>;

/** For a list of names: `interface RouteParams extends WithoutParams<typeof names>`. What is added by name counts more. */
export type WithoutParams<Names extends readonly string[]> = Record<Names[number], NoParams>;

export type RouteName = keyof RouteParams;

/** The routes that can be opened by their name alone. */
export type PlainRouteName = {
  [Name in RouteName]: NoParams extends RouteParams[Name] ? Name : never;
}[RouteName];

/** What is given along. Where nothing is read, nothing may be given. */
export type ParamsFor<Name extends RouteName> = keyof RouteParams[Name] extends never
  ? Record<string, never>
  : RouteParams[Name];
