import { readSettings } from '../../settings.config.ts';
import { area } from '../area.ts';
import { asText } from '../body.ts';
import type { Context } from '../context.ts';
import { signedIn } from '../context.ts';

const { helpCentre } = readSettings().sites;

/** Investor who owns a chat. Undefined without a valid chat token. */
const ownerOf = ({ backend }: Context, token: unknown) => {
  const userId = backend.tokens.read(asText(token))?.chatFor;
  return backend.world.investors.find((investor) => investor.userId === userId);
};

export const support = area({
  routes: {
    'GET /user/v2/kustomer-chat': (_, { backend, ...context }) => ({
      token: backend.tokens.issue({ chatFor: signedIn({ backend, ...context }).userId }),
    }),
    'POST /support-chat/messages': ({ body }, context) => {
      const investor = ownerOf(context, body.token);
      const name = investor && (investor.preferredName || investor.firstName);
      const { chats } = context.backend;
      const greeting = { from: 'team', text: `Hi${name ? ` ${name}` : ''}! How can we help?` } as const;
      // Anonymous chats aren't stored: the next visitor could be somebody else.
      const known = (investor && !body.startNew && chats.get(investor.userId)) || [greeting];
      const text = asText(body.text);
      const answer = `Thank you${name ? `, ${name}` : ''}. Somebody from our team will answer here soon. Many answers stand at ${helpCentre}`;
      const messages = text
        ? [...known, { from: 'investor', text } as const, { from: 'team', text: answer } as const]
        : known;
      if (investor) chats.set(investor.userId, messages);
      return { messages };
    },
  },
});
