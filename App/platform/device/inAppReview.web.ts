/** A browser has no store; the store's page takes its place. */
export const requestReview = async (): Promise<boolean> => false;
