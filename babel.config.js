// Nothing is memoised by hand, so what the React Compiler can't compile fails the build instead of running slowly.
module.exports = { presets: [['babel-preset-expo', { 'react-compiler': { panicThreshold: 'all_errors' } }]] }
