export const contextPicker = {};
