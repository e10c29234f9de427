declare module 'apollo-upload-client/UploadHttpLink.mjs' {
  import type { ApolloLink } from '@apollo/client';

  interface Options {
    uri: string;
    isExtractableFile: (value: unknown) => boolean;
  }
  const UploadHttpLink: new (options: Options) => ApolloLink;
  export default UploadHttpLink;
}
