// Longer than a phone waits for what never comes: it tells what that was.
jest.setTimeout(400_000);
