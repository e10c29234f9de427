import { ServerParseError } from '@apollo/client/errors';

import { messageToShow, NETWORK_MESSAGE, Unforeseen } from './messageToShow';

const unreadable = new ServerParseError(new SyntaxError('Unexpected token'), {
  response: new Response(),
  bodyText: '<html>',
});

test.each([
  ['an answer that never came', new TypeError('Failed to fetch'), NETWORK_MESSAGE],
  ['a server that failed', new Error('Response not successful: Received status code 502'), NETWORK_MESSAGE],
  ['another page in place of an answer', unreadable, NETWORK_MESSAGE],
  ['what should never be', new Unforeseen('There is no account'), 'Please try again.'],
  ['a refusal in words', new Error('That bank is linked already.'), 'That bank is linked already.'],
  ['a mistake in the code', new TypeError('undefined is not a function'), 'Please try again.'],
  ['something that is no error', { code: 7 }, 'Please try again.'],
])('%s', (_, failure, told) => expect(messageToShow(failure, 'Please try again.')).toBe(told));
