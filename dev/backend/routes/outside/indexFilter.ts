/** A record of the hosted search index. */
export type Hit = { objectID: string } & Record<string, unknown>;

type Test = (hit: Hit) => boolean;

const tokens = /\(|\)|"[^"]*"|<=|>=|[<>=:]|[^\s()<>=:"]+/g;

/**
 * Reads the index's filter language: "attribute: value", comparisons with numbers, AND, OR, NOT and brackets. A filter
 * that is no sentence of it is refused, as by the real service.
 */
export function parseFilter(text = ''): Test {
  const words = text.match(tokens) ?? [];
  if (words.length === 0) return () => true;

  const take = (expected?: string) => {
    const word = words.shift();
    if (word === undefined || (expected && word !== expected))
      throw new Error(`filter: ${expected ?? 'more'} expected`);
    return word;
  };

  function readComparison(): Test {
    const attribute = take();
    const operator = take();
    const value = take().replaceAll('"', '');
    const number = Number(value);
    const compare: Record<string, (own: unknown) => boolean> = {
      ':': own => String(own) === value,
      '=': own => Number(own) === number,
      '<': own => Number(own) < number,
      '>': own => Number(own) > number,
      '<=': own => Number(own) <= number,
      '>=': own => Number(own) >= number,
    };
    const holds = compare[operator];
    if (!holds) throw new Error(`filter: no comparison ${operator}`);
    return hit => [hit[attribute]].flat().some(own => own !== undefined && holds(own));
  }

  function readTerm(): Test {
    if (words[0] === 'NOT') {
      take();
      const test = readTerm();
      return hit => !test(hit);
    }
    if (words[0] !== '(') return readComparison();
    take();
    const test = readAll();
    take(')');
    return test;
  }

  function readChain(operator: 'AND' | 'OR', read: () => Test): Test {
    const tests = [read()];
    while (words[0] === operator) {
      take();
      tests.push(read());
    }
    return hit => (operator === 'AND' ? tests.every(test => test(hit)) : tests.some(test => test(hit)));
  }

  // Here, too, OR binds more loosely than AND.
  const readAll = (): Test => readChain('OR', () => readChain('AND', readTerm));

  const test = readAll();
  if (words.length > 0) throw new Error(`filter: ${words[0]} not expected`);
  return test;
}
