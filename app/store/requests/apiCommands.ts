export const apiCommands = {};
