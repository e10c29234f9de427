import type { Context } from './context.ts';

/** Written with the types that the schema gives its parent and arguments. */
type Resolver = (parent: never, args: never, context: Context) => unknown;

export interface RestRequest {
  /** The parts of the path that start with ":" in the route. */
  params: Record<string, string>;
  query: URLSearchParams;
  body: Record<string, unknown>;
}

export type Route = (request: RestRequest, context: Context) => object | Promise<object>;

/** What one area of the product adds to the service. `areas.ts` lists them. */
export interface Area {
  resolvers?: Record<string, Record<string, Resolver>>;
  /** By method and path, such as "GET /account/:id". The reply gets `success: true` unless it says otherwise. */
  routes?: Record<string, Route>;
}
