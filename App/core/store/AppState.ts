/**
 * The whole state of the store. Each slice adds its own key here, beside its reducer:
 *
 *   declare module './AppState' {
 *     interface AppState { tenders: TendersState }
 *   }
 *
 * so that a selector can be typed without importing the composition root, and the composition
 * root fails to compile when it forgets a slice.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the slices
export interface AppState {}
