type Content = { __typename?: string };

const makeGuard =
  <Name extends string>(name: Name) =>
  <Item extends Content>(item?: Item | null): item is Extract<Item, { __typename?: Name }> =>
    item?.__typename === name;

export const itemIsArticle = makeGuard('Article');
export const itemIsPortfolioRecap = makeGuard('PortfolioRecap');
export const itemisDynamicVUC = makeGuard('DynamicVUC');

export const extractToArticle = <Item extends Content>(item?: Item | null) => (itemIsArticle(item) ? item : undefined);

export const extractToArticleCollection = <Item extends Content>(items: readonly (Item | null)[]) =>
  items.filter((item) => itemIsArticle(item));
