import { messageToShow, NETWORK_MESSAGE } from './messageToShow';

test.each([
  ['an answer that never came', new TypeError('Failed to fetch'), NETWORK_MESSAGE],
  ['a server that failed', new Error('Response not successful: Received status code 502'), NETWORK_MESSAGE],
  ['a refusal in words', new Error('That bank is linked already.'), 'That bank is linked already.'],
  ['a mistake in the code', new TypeError('undefined is not a function'), 'Please try again.'],
  ['something that is no error', { code: 7 }, 'Please try again.'],
])('%s', (_, failure, told) => expect(messageToShow(failure, 'Please try again.')).toBe(told));
