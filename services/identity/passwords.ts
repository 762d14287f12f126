/*
 * Stores a password as a salted scrypt hash and checks one by hashing it again with the stored
 * salt.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { AccountSecrets } from '../account/records';

export function hashPassword(password: string, salt = randomBytes(16).toString('hex')) {
  return { salt, hash: scryptSync(password, salt, 32, { N: 1024 }).toString('hex') };
}

export function passwordMatches(secrets: AccountSecrets | undefined, password: string) {
  if (!secrets?.password) return false;
  const { salt, hash } = secrets.password;
  // timingSafeEqual throws on unequal lengths; hashes made by hashPassword all have 64 hex
  // characters, from 32 bytes.
  return timingSafeEqual(Buffer.from(hashPassword(password, salt).hash), Buffer.from(hash));
}
