/** A busy machine takes half a minute for what else takes one or two seconds. */
export const PATIENCE_MS = 60_000;

/** Waits for what no locator can wait for. */
export const until = async (condition: () => Promise<boolean>): Promise<void> => {
  // Made here, it names the caller.
  const late = new Error('It did not come to pass');
  const end = Date.now() + PATIENCE_MS;
  while (!(await condition())) {
    if (Date.now() > end) throw late;
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
};
