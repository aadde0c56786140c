/** One row of the server's count lists: a place, an authority, a keyword and so on. */
export type TenderCountEntry = {
  readonly name?: string;
  /** For a place, the larger place in which it lies. */
  readonly meta?: string;
  readonly count?: number;
  readonly tenderCountCriteria?: string;
  /** For a category that lies in another. */
  readonly parentCategoryName?: string | null;
};

/** Values under a common heading, such as their first letter, in the server's order. */
export interface TenderCountSection {
  readonly title: string;
  readonly data: readonly TenderCountEntry[];
}
