import { ApolloProvider } from '@apollo/client/react';
import { render } from '@testing-library/react-native';

import { initAppStartTiming, useReportAppStartTiming } from './appStart';
import { createTestClient } from './graphql/testing';

const Screen = ({ shouldReport = true }) => {
  useReportAppStartTiming({ metricSuffix: 'welcome_rendered', shouldReport });
  return null;
};

test('the start-up time is reported once, by the first screen that asks for it', async () => {
  const client = createTestClient();
  const mutate = jest.spyOn(client, 'mutate');
  const open = (shouldReport?: boolean) =>
    render(
      <ApolloProvider client={client}>
        <Screen shouldReport={shouldReport} />
      </ApolloProvider>,
    );

  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);
  await open();
  expect(mutate).not.toHaveBeenCalled();

  initAppStartTiming();
  now.mockReturnValue(1200);
  initAppStartTiming();
  await open(false);
  now.mockReturnValue(1750);
  const first = await open();
  await first.rerender(<ApolloProvider client={client}>{null}</ApolloProvider>);
  await open();
  now.mockRestore();
  expect(mutate.mock.calls.map(([{ variables }]) => variables)).toEqual([
    { metricName: 'app_start.welcome_rendered', duration: 750 },
  ]);
});
