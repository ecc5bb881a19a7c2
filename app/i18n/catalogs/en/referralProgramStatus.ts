export const referralProgramStatus = {};
