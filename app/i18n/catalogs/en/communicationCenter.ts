export const communicationCenter = {};
