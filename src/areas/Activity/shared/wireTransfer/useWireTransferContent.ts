import { useWireTransferQuery, type WireTransferQuery } from '../../../../graphql/generated/operations';

type Account = NonNullable<WireTransferQuery['account']>;
type WireTransferContent = NonNullable<NonNullable<Account['ui']>['wireTransfer']>;

type ContentOptions<Name> = { accountId: string; contentName: Name };

/** Loads one of the texts about wire transfers. */
export const useWireTransferRequest = <Name extends Exclude<keyof WireTransferContent, '__typename'>>({
  accountId,
  contentName,
}: ContentOptions<Name>) => {
  const request = useWireTransferQuery({ variables: { accountId }, notifyOnNetworkStatusChange: true });
  return { ...request, content: request.data?.account?.ui?.wireTransfer?.[contentName] };
};

export const useWireTransferContent = <Name extends Exclude<keyof WireTransferContent, '__typename'>>(
  options: ContentOptions<Name>,
) => useWireTransferRequest(options).content;
