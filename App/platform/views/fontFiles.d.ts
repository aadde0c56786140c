/** A font file of the browser build, as the bundler registers it. */
declare module '*.woff2' {
  const file: number;
  export default file;
}
