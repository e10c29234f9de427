// What the bundler makes of a file: a number on phones, an address in the browser.
declare module '*.jpg' {
  const asset: number;
  export default asset;
}

declare module '*.mp4' {
  const asset: number;
  export default asset;
}
