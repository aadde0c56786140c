/*
 * Signs a path together with its expiry time, so changing either spoils the link. The key is
 * random for each call of `createLinks`; links from another instance fail.
 */
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

const HOUR = 60 * 60 * 1000;

/** Addresses of files that open without a session, for an hour. */
export const createLinks = (now: () => number) => {
  const key = randomBytes(32);
  const sign = (path: string, expires: string) =>
    createHmac('sha256', key).update(`${path} ${expires}`).digest();
  return {
    write: (origin: string, path: string): string => {
      const expires = String(now() + HOUR);
      return `${origin}${path}?expires=${expires}&signature=${sign(path, expires).toString('hex')}`;
    },
    isGood: (path: string, expires = '', signature = ''): boolean => {
      const given = Buffer.from(signature, 'hex');
      const wanted = sign(path, expires);
      // Lengths are compared first because `timingSafeEqual` throws when they differ.
      return (
        given.length === wanted.length && timingSafeEqual(given, wanted) && Number(expires) > now()
      );
    },
  };
};
