/** Written for each build by metro.config.js. */
declare module 'build-config' {
  const settings: import('../../../buildSettings').BuildConfig
  export default settings
}
