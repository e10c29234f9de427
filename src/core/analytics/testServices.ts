/** What stands in for the outside services in every component test: look here for what was told. */
export const analyticsClient = { track: jest.fn(), screen: jest.fn(), identify: jest.fn() };
export const attribution = { logEvent: jest.fn(async () => {}), setCustomerUserId: jest.fn(async () => {}) };
export const referralLinks = { setIdentity: jest.fn() };
export const replay = { event: jest.fn(), identify: jest.fn() };

export const getAnalyticsServices = () => ({ analyticsClient, attribution, referralLinks, replay });
