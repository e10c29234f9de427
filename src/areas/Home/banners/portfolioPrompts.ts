/** The prompts that the blended home shows as banners. Clients don't get them among the sections too. */
export const PortfolioPromptsMap = { YIELDBOX_HOME_BANNER: 'yieldbox-home-banner' } as const;
