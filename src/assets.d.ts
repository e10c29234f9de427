// Imported files: the bundler returns a number on phones and an address in the browser.
declare module '*.jpg' {
  const asset: number;
  export default asset;
}

declare module '*.mp4' {
  const asset: number;
  export default asset;
}
