/** Web links that the app has opened. The system and the link service both tell of one, and may do so at each return. */
export const followedLinks = new Set<string>();
