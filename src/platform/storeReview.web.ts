export const askForStoreReview = async () => false;
