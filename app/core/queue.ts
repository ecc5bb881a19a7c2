/** Makes a queue: what is handed to it runs one after another, each when the one before has ended, well or badly. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();

  return <Result>(operation: () => Promise<Result>): Promise<Result> => {
    const result = last.then(operation, operation);
    last = result;
    return result;
  };
}
