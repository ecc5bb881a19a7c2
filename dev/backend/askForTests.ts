import { get } from '@/core/collections';
import { getStore } from '@/store/publishedStore';
import { apiCommands } from '@/store/requests/apiCommands';
import { apiQueries } from '@/store/requests/apiQueries';
import { sendRequest, type RequestTable } from '@/store/requests/requestTable';

type Envelope = { data: unknown; totalCount?: number; hasMore?: boolean; token?: string };

const tables: RequestTable[] = [apiCommands, apiQueries];

/** Sends a request of the catalogues as the member who is signed in. */
export async function ask(name: string, params: object = {}): Promise<Envelope> {
  const [domain = '', key = ''] = name.split('.');
  const table = tables.find(each => each[domain]?.[key]) ?? apiQueries;
  return (await sendRequest(table, domain, key, params)).data;
}

export async function signIn(email: string) {
  const { data, token } = await ask('auth.signIn', { email, password: 'welcome1' });
  getStore().dispatch({ type: 'AUTH/SET_USER', payload: { id: String(get(data, 'user.id')), token } });
}
