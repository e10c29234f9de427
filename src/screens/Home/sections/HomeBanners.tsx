/** The one strip below the header that tells what the investor has to see to. Not drawn yet. */
export const HomeBanners = () => null;
