/** Virtual module that metro.config.js generates for each build. */
declare module 'build-config' {
  const settings: import('../../../buildSettings').BuildConfig
  export default settings
}
