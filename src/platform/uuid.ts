/** A random id of version 4. */
export { randomUUID } from 'expo-crypto';
