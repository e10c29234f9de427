import { startService } from '../testing';

test('a repeated request id makes one recurring deposit, which pays in on its day', async () => {
  const service = await startService();
  const authorization = `Bearer ${service.tokenFor('ben@example.com')}`;
  const create = async (requestId: string) => {
    const destinations = [{ destination: 'corestone', amount: 250, percent: 100 }];
    const transfer = {
      amount: 250,
      destinations,
      requestId,
      style: 'interval',
      intervalCount: 1,
      dayOfWeek: 'Tuesday',
    };
    const reply = await fetch(`${service.url}/transfer/bank-B1/recurring`, {
      method: 'POST',
      headers: { authorization },
      body: JSON.stringify({ transfer }),
    });
    return reply.json();
  };
  const [first, again] = await Promise.all([create('one'), create('one')]);
  expect(first).toMatchObject({ success: true, summary: { accountId: 'B1' } });
  expect(again).toEqual(first);
  expect(await create('two')).toMatchObject({ success: false });

  const paid = () => service.world.movements.filter(({ recurringId }) => recurringId === first.summary.id);
  service.passDays(1);
  expect(paid()).toHaveLength(0);
  service.passDays(1);
  expect(paid()).toMatchObject([{ amount: 250, status: 'Pending' }]);
  service.passDays(5);
  expect(paid()).toMatchObject([{ status: 'Completed' }, { status: 'Pending' }]);
  await service.stop();
});
