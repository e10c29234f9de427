/** Mocks of the third-party analytics services in component tests. Check their calls here. */
export const analyticsClient = { track: jest.fn(), screen: jest.fn(), identify: jest.fn() };
export const attribution = { logEvent: jest.fn(async () => {}), setCustomerUserId: jest.fn(async () => {}) };
export const referralLinks = { setIdentity: jest.fn() };
export const replay = { event: jest.fn(), identify: jest.fn() };

export const getAnalyticsServices = () => ({ analyticsClient, attribution, referralLinks, replay });
