import { uuid } from 'expo';

/**
 * Name-based UUID (version 5) within a namespace, which is a UUID itself. Works without `crypto.subtle`, which browsers
 * offer only on https and localhost.
 */
export const uuidV5 = (namespace: string, name: string) => uuid.v5(name, namespace);
