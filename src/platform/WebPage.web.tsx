/** A page from outside, as large as its parent. */
export const WebPage = ({ uri }: { uri: string }) => (
  <iframe src={uri} title={uri} sandbox="allow-forms allow-scripts" style={{ border: 'none', flex: 1 }} />
);
