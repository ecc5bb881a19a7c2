export const hasNativeDriver = true;
