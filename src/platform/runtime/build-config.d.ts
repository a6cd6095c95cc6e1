/** Settings file that metro.config.js writes for each build. */
declare module 'build-config' {
  const settings: import('../../../buildSettings').BuildConfig
  export default settings
}
