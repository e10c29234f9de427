// Longer than the simulated phone's own timeout, whose error names what is missing.
jest.setTimeout(400_000);
