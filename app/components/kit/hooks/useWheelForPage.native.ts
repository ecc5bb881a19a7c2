/** Phones have no mouse wheel. */
export const useWheelForPage = (_strip: object, _isTurned: boolean) => {};
