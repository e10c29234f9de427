import { SUPPORT_EMAIL } from '../../../core/links';
import {
  useSharedDocumentsQuery,
  useStatementsQuery,
  useTaxDocumentsQuery,
  useTradeConfirmationsQuery,
} from '../../../graphql/generated/operations';
import { NeedHelp } from '../../Support/shared/NeedHelp';
import { AccountFilter } from '../AccountFilter';
import { DocumentListPage, cacheAndNetwork, useRowsOfSelectedAccount } from './DocumentListPage';

export const Confirms = () => {
  const result = useTradeConfirmationsQuery(cacheAndNetwork);
  return (
    <DocumentListPage
      name="Documents/Confirmations"
      title="Trade Confirmations"
      BackRowCTA={<AccountFilter withClosed />}
      result={result}
      documents={useRowsOfSelectedAccount(result.data?.documents?.tradeConfirmations?.tradeConfirmations)}
      emptyText="You have no trade confirmations for this account yet."
    />
  );
};

export const Statements = () => {
  const result = useStatementsQuery(cacheAndNetwork);
  return (
    <DocumentListPage
      name="Documents/Statements"
      title="Statements"
      BackRowCTA={<AccountFilter withClosed />}
      result={result}
      documents={useRowsOfSelectedAccount(result.data?.documents?.statements?.statements)}
      emptyText="You have no account statements for this account yet."
    />
  );
};

export const TaxDocuments = () => {
  const result = useTaxDocumentsQuery(cacheAndNetwork);
  return (
    <DocumentListPage
      name="Documents/TaxDocuments"
      title="Tax Documents"
      BackRowCTA={<NeedHelp />}
      result={result}
      documents={result.data?.documents?.taxDocuments?.taxDocuments}
      emptyText={`There are no Tax Documents available at this time. If you have any questions please reach out to ${SUPPORT_EMAIL}`}
    />
  );
};

export const SharedDocuments = () => {
  const result = useSharedDocumentsQuery(cacheAndNetwork);
  return (
    <DocumentListPage
      name="Documents/SharedDocuments"
      title="Shared Documents"
      BackRowCTA={<NeedHelp />}
      result={result}
      documents={result.data?.documents?.sharedDocuments?.sharedDocuments}
      emptyText="You don't have any documents shared with you at this moment."
    />
  );
};
