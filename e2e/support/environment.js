// biome-ignore lint/correctness/noUndeclaredDependencies: Jest itself brings it.
const { TestEnvironment } = require('jest-environment-node');

/** Lets a failed test leave what it saw, before its browser closes. */
module.exports = class extends TestEnvironment {
  async handleTestEvent({ name, test }) {
    if (name === 'test_fn_failure' || name === 'hook_failure')
      await this.global.keepFailure?.(test?.name);
  }
};
