const { transformSync } = require('esbuild');

/** For browser tests: leaves functions as they are written, so that `page.evaluate` can carry them into the page. */
module.exports = {
  process: (text, file) =>
    transformSync(text, {
      loader: file.endsWith('x') ? 'tsx' : 'ts',
      format: 'cjs',
      target: 'node20',
      supported: { 'dynamic-import': false },
      sourcefile: file,
      sourcemap: 'inline',
    }),
};
