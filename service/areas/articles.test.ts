import { createBackend } from '../backend';
import { notificationsFor } from '../content/notifications';
import { call, runQuery, startService } from '../testing';

const ADA = 'ada@example.com';

const open = (signedInAs = ADA) => {
  const backend = createBackend();
  const investor = backend.findInvestor(signedInAs)!;
  return {
    ...backend,
    backend,
    cards: () => notificationsFor(backend.contextFor(investor)),
    run: (source: string) => runQuery(source, signedInAs, backend),
  };
};

test('an article looks the same wherever it is shown, and keeps its date', async () => {
  const { run, cards, passDays } = open();
  const preview = 'content { ... on Article { contentId timestamps { publishedAt } post { preview { title hero } } } }';
  const look = async () => {
    const { news, portfolioUpdates, feed } = await run(`{
      news(franchiseId: "") { ${preview} } portfolioUpdates(strategyKey: "corestone") { ${preview} }
      feed(strategyKey: "corestone") { ${preview} } }`);
    const [first, ...others] = [news, portfolioUpdates, feed].map(({ content }) =>
      content.find(({ contentId }: { contentId?: string }) => contentId === 'market-week-11'),
    );
    for (const other of others) expect(other).toEqual(first);
    const card = cards().find(({ notificationId }) => notificationId === 'card:market-week-11')!;
    expect([card.publishedAt, card.payload]).toEqual([
      first.timestamps.publishedAt,
      expect.objectContaining({ content: expect.objectContaining({ title: first.post.preview.title }) }),
    ]);
    return first;
  };
  const before = await look();
  passDays(2);
  expect(await look()).toEqual(before);
});

test('each trading day at nine brings an article and its card; news go back thirty days', async () => {
  const { run, cards, world, passHours } = open();
  const newest = async () => {
    const { news } = await run(`{ news(lookBackPeriod: THIRTY_DAYS) { content { ... on Article { contentId
      timestamps { publishedAt } } } } }`);
    const ages = news.content.map(({ timestamps }: any) => world.now - Date.parse(timestamps.publishedAt));
    expect(Math.max(...ages)).toBeLessThanOrEqual(30 * 86_400_000);
    return news.content.map(({ contentId }: any) => contentId).find((id: string) => id.startsWith('note-'));
  };
  // The world begins on a Friday at 16:00.
  expect(await newest()).toBe('note-2026-03-13');
  passHours(48 + 16);
  expect(await newest()).toBe('note-2026-03-13');
  passHours(1);
  expect(await newest()).toBe('note-2026-03-16');
  expect(cards().map(({ notificationId }) => notificationId)).toContain('card:note-2026-03-16');
});

test('a question stays private until it is answered at the next close, which also adds a card', async () => {
  const service = await startService();
  const threads = async (signedInAs: string) => {
    const { AskVelorAnything } = await runQuery(
      '{ AskVelorAnything { inbox(limit: 30) { question } myQuestions { questionId question replies { plainText } } } }',
      signedInAs,
      service.backend,
    );
    return AskVelorAnything;
  };
  const question = expect.objectContaining({ question: 'Why now?' });
  const body = { feedback: 'Why now?' };
  await call(service, '/feedback/ask-velor-anything-question', { signedInAs: 'ben@example.com', body });
  expect((await threads('ben@example.com')).myQuestions).toEqual([expect.objectContaining({ replies: [] })]);
  expect((await threads(ADA)).inbox).not.toContainEqual(question);

  service.passDays(1);
  expect((await threads(ADA)).inbox[0]).toEqual(question);
  const [{ questionId }] = (await threads('ben@example.com')).myQuestions;
  const card = () =>
    notificationsFor(service.contextFor(service.findInvestor('ben@example.com'))).find(
      ({ notificationId }) => notificationId === questionId,
    );
  expect(card()).toMatchObject({ seen: false });
  await call(service, `/content-engagement/${questionId}/seen`, { signedInAs: 'ben@example.com', body: {} });
  expect(card()).toMatchObject({ seen: true });
  await service.stop();
});

test('the commentary appears at six in New York, on trading days', async () => {
  const { run, passHours } = open('max@example.com');
  const look = async () => {
    const { dailyMarketSummary } = await run(
      '{ dailyMarketSummary { commentary { publishedAt } emptyState { reason } } }',
    );
    return dailyMarketSummary.emptyState?.reason ?? dailyMarketSummary.commentary.publishedAt;
  };
  expect(await look()).toBe('WaitingForCommentary');
  passHours(2);
  expect(await look()).toBe('2026-03-13T22:00:00.000Z');
  passHours(12);
  expect(await look()).toBe('MarketClosedToday');
});

test('the recap is for investors with several strategies, and ticks completed tasks', async () => {
  const { run, findInvestor } = open();
  const recap = `{ content(contentId: "recap-2026-03") { ... on PortfolioRecap { portfolioRecapSections {
    ... on UiContentPortfolioRecapSectionChecklist { data { isCompleted } } } } } }`;
  const ticks = async () =>
    (await run(recap)).content.portfolioRecapSections[2].data.map(({ isCompleted }: any) => isCompleted);
  expect(await ticks()).toEqual([true, false, false]);
  findInvestor(ADA)!.yieldboxEnabled = true;
  expect(await ticks()).toEqual([true, true, false]);
  expect((await runQuery(recap, 'ben@example.com')).content).toBeNull();
});
