export const hasAnimationThread: boolean = false;

// The answer is kept: to be asked, the browser first works out the styles of the whole page.
const query = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)');
let isReduced = query?.matches ?? false;
query?.addEventListener('change', ({ matches }) => {
  isReduced = matches;
});

export const isMotionReduced = (): boolean => isReduced;
