/** Names a text without telling it: 64 hexadecimal digits, the same for the same text. */
export type GetDigest = (text: string) => Promise<string>;
