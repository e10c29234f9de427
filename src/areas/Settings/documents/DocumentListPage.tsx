import type { ReactNode } from 'react';

import { accountHooks } from '../../../core/accounts/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useOpenLink } from '../../../navigation/openLink';
import { LongList } from '../LongList';

/** Shows cached documents at once, and adds new ones when the response arrives. */
export const cacheAndNetwork = { fetchPolicy: 'cache-and-network' } as const;

interface DocumentRow {
  id: string;
  url?: string | null;
  title?: string | null;
  subtitle?: string | null;
}

/** Rows of the account that is selected in the Account tab, or all rows. */
export const useRowsOfSelectedAccount = <Of extends { accountId?: string | null }>(
  rows: readonly Of[] | null | undefined,
) => {
  const selectedId = accountHooks.useSelectedAccountId();
  return selectedId ? rows?.filter(({ accountId }) => accountId === selectedId) : rows;
};

interface DocumentListPageProps {
  name: string;
  title: string;
  BackRowCTA: ReactNode;
  result: { data?: unknown; loading: boolean; error?: unknown; refetch: () => unknown };
  documents: readonly DocumentRow[] | null | undefined;
  emptyText: string;
}

/** List of documents of one kind. A press opens a document. */
export const DocumentListPage = ({
  name,
  title,
  BackRowCTA,
  result: { data, loading, error, refetch },
  documents,
  emptyText,
}: DocumentListPageProps) => {
  const openLink = useOpenLink();
  if (!data && error && !loading) return <ErrorSimplePage screenName={name} retry={refetch} />;
  const list = documents?.length ? (
    <LongList
      sections={[{ data: documents }]}
      keyOf={({ id }) => id}
      renderRow={({ url, title: of, subtitle }) => (
        <ListItem.Text title={of} subtitle={subtitle} onPress={() => void openLink(url ?? '')} />
      )}
    />
  ) : (
    <TemplateElements.Body>
      <VelorText.BodyOne color="text.secondary">{emptyText}</VelorText.BodyOne>
    </TemplateElements.Body>
  );
  return (
    <PageContainer name={name}>
      <Templates.Basic>
        <TemplateElements.Header appBarTitle={title} appBarBackRowCTA={BackRowCTA} />
        {data || !loading ? list : <Spinner flex={1} />}
      </Templates.Basic>
    </PageContainer>
  );
};
