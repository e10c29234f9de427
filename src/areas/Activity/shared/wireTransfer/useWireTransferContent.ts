import { useWireTransferQuery, type WireTransferQuery } from '../../../../graphql/generated/operations';

type Account = NonNullable<WireTransferQuery['account']>;
type WireTransferContent = NonNullable<NonNullable<Account['ui']>['wireTransfer']>;

type ContentOptions<Name> = { accountId: string; contentName: Name };

/** One of the texts about wire transfers; nothing until it is there. */
export const useWireTransferContent = <Name extends Exclude<keyof WireTransferContent, '__typename'>>({
  accountId,
  contentName,
}: ContentOptions<Name>) =>
  useWireTransferQuery({ variables: { accountId } }).data?.account?.ui?.wireTransfer?.[contentName];
