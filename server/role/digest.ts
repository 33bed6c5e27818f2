/*
 * Hashes text or bytes with SHA-256 into 43 URL-safe characters, unpadded.
 */
import { createHash } from 'node:crypto';

export const digest = (data: string | Uint8Array): string => createHash('sha256').update(data).digest('base64url');
