/** The forms in which the server writes and reads single values. */

const objectId = /^[0-9a-f]{24}$/;

export const isObjectID = (value: unknown): value is string => typeof value === 'string' && objectId.test(value);

/** Request fields take a list as one text. */
export const joinArrayToString = <Value>(value: Value) => (Array.isArray(value) ? value.join(',') : value);
