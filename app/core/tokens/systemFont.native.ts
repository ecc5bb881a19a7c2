/**
 * Names the platform's font for iOS and Android, where Metro prefers `.native` files.
 */
export const systemFont = 'System';
