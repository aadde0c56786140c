/** A phone's build carries the fonts (see app.config.ts), so the first text already uses them. */
export const provideFonts = (): void => {};
