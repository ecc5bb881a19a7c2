import { bytesToHex } from '@noble/ciphers/utils.js';

import type { GetDigest } from './types';

export const getDigest: GetDigest = async text =>
  bytesToHex(new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text))));
