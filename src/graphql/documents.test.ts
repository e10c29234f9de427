import type { DocumentNode } from 'graphql';

import { DocumentsTest_QueryDocument } from './generated/graphqlTypedDocuments';
import { OnboardingStateDocument, StrategyScreenDocument } from './generated/operations';
import { getFragmentData, graphql } from './generated/typed';

const DocumentsTest_Query = graphql(`
  query DocumentsTest_Query {
    faqs {
      ...FAQList_FaqListFragment
    }
  }
`);

const definitions = (document: unknown) =>
  (document as DocumentNode).definitions.map((definition) => 'name' in definition && definition.name?.value);

test('a declared text finds the one document of its name, any other text nothing', () => {
  expect(DocumentsTest_Query).toBe(DocumentsTest_QueryDocument);
  expect(definitions(DocumentsTest_Query)).toEqual([
    'DocumentsTest_Query',
    'RichText_ContentfulRichTextFragment',
    'FAQList_FaqListFragment',
  ]);
  expect(graphql('query DocumentsTest_Query { faqs }')).toEqual({});
  expect(getFragmentData(DocumentsTest_Query, null)).toBeNull();
});

test('a document holds each fragment that it reaches once, also one of its own name', () => {
  const names = definitions(StrategyScreenDocument);
  expect(names).toHaveLength(59);
  expect(new Set(names).size).toBe(names.length);
  expect(definitions(OnboardingStateDocument).slice(0, 2)).toEqual(['onboardingState', 'onboardingState']);
});
