// The app relies on the React Compiler for memoisation. The build fails if a component can't be compiled.
module.exports = { presets: [['babel-preset-expo', { 'react-compiler': { panicThreshold: 'all_errors' } }]] }
