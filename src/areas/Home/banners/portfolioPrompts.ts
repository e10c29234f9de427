/** Prompts that the blended home shows as banners: left out of the sections of clients. */
export const PortfolioPromptsMap = { YIELDBOX_HOME_BANNER: 'yieldbox-home-banner' } as const;
