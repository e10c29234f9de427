import { randomUUID } from 'expo-crypto';

/** Random UUID (version 4). */
export const randomId = () => randomUUID();
