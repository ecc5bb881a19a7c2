type ReadName = () => string;

let readName: ReadName = () => '';

/** Navigation lies above this floor, and says here how to learn which screen is open. */
export function setCurrentScreenReader(read: ReadName) {
  readName = read;
}

export const getCurrentScreenName = () => readName();
