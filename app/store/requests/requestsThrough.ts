import type { AxiosInstance, Method } from 'axios';

import type { Field, FieldValues } from './fields';
import type { Operation } from './requestTable';

type Fields = Record<string, Field<never>>;

/** The ":names" of a path, each required. */
type PathValues<Path extends string> = Path extends `${infer Segment}/${infer Rest}`
  ? PathValues<Segment> & PathValues<Rest>
  : Path extends `:${infer Name}`
    ? { [Key in Name]: string | number }
    : unknown;

type Contents<Query, Optional, Body> = {
  /** Always in the address, in this order. */
  query?: Query;
  /** In the address after them, each only when it holds something: text, a number other than 0, true, or any list. */
  optional?: Optional;
  /** JSON. `{}` is an empty object, a body left out is no body at all, a function makes it from the parameters. */
  body?: Body;
};

type BodyValues<Body> = Body extends (params: infer Params) => unknown ? Params : FieldValues<Body>;

type Flat<Type> = { [Key in keyof Type]: Type[Key] };

type Values = Record<string, null | undefined>;

function fillPath(path: string, values: Values) {
  return path.replace(/:(\w+)/g, (_, name: string) => {
    const value = String(values[name] ?? '');
    // An address with "." or ".." for a segment means another address, escaped or not.
    if (/^\.{0,2}$/.test(value)) throw new Error(`${path} can't be asked for with the ${name} "${value}"`);
    return encodeURIComponent(value);
  });
}

const fill = (fields: Fields, values: Values) =>
  Object.entries(fields).map(([name, { send, escape }]) => ({ name, value: send(values[name]), escape }));

function fillAddress(path: string, { query = {}, optional = {} }: Contents<Fields, Fields, unknown>, values: Values) {
  const sent = [...fill(query, values), ...fill(optional, values).filter(({ value }) => value)];
  const pairs = sent.map(({ name, value, escape }) => `${name}=${escape(String(value ?? ''))}`);
  return [fillPath(path, values), ...(pairs.length > 0 ? [pairs.join('&')] : [])].join('?');
}

const fillBody = (body: Fields | ((params: Values) => unknown) | undefined, values: Values) =>
  typeof body === 'function'
    ? body(values)
    : body && Object.fromEntries(fill(body, values).map(({ name, value }) => [name, value]));

/**
 * The words in which a catalogue tells its requests: method, path, and what goes along. The parameters' type of each
 * request follows from what is told. `note` hears of each that is sent.
 */
export function requestsThrough(client: AxiosInstance, note?: (params: object, answer: Promise<unknown>) => unknown) {
  function requestBy(method: Method) {
    function request<
      const Path extends string,
      Query extends Fields = Record<never, never>,
      Optional extends Fields = Record<never, never>,
      Body extends Fields | ((params: never) => unknown) = Record<never, never>,
    >(
      path: Path,
      contents?: Contents<Query, Optional, Body>,
    ): Operation<Flat<PathValues<Path> & FieldValues<Query> & FieldValues<Optional> & BodyValues<Body>>>;
    function request(
      path: string,
      contents: Contents<Fields, Fields, Fields | ((params: Values) => unknown)> = {},
    ): Operation<Values> {
      return async (values = {}, signal) => {
        const answer = client.request({
          signal,
          method,
          url: fillAddress(path, contents, values),
          data: fillBody(contents.body, values),
        });
        note?.(values, answer);
        return answer;
      };
    }
    return request;
  }
  return { get: requestBy('GET'), post: requestBy('POST'), put: requestBy('PUT'), delete: requestBy('DELETE') };
}

/** For a read to which belongs what has just come to the member, though no parameter names them; `isOwn` tells when. */
export const own = <Params>(
  operation: Operation<Params>,
  isOwn: (params: NoInfer<Params>) => boolean = () => true,
): Operation<Params> => Object.assign(operation, { isOwn });

/** For a request whose callers give other parameters than it sends: `derive` tells the sent ones from the given ones. */
export function given<Given, Sent, Params>(
  derive: (params: Given) => Sent,
  operation: Operation<Params>,
): Operation<Flat<Given & Omit<Params, keyof Sent>>>;
export function given(derive: (params: object) => object, operation: Operation<object>): Operation<object> {
  return async (params = {}, signal) => operation({ ...params, ...derive(params) }, signal);
}
