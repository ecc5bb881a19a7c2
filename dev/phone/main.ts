// A phone to try screens on by hand: `npm run phone -- android` or `ios`, then one step a line.
import { createInterface } from 'node:readline';

import type { RouteName } from '@/shell/navigation/routeParams';

import { describe } from './describe';
import { startPhone, type Phone, type PhoneSystem } from './startPhone';
import { startBackend } from '../backend/server';

const help = `Steps, one a line:
  open Profile {"entityId": "..."}   a route with its params
  press Save                         what has that text, name or test id
  type commentInput Hello!           into a field
  submit                             the keyboard's own button
  back                               Android's back button, or the way back on an iPhone
`;

const steps: Record<string, (phone: Phone, rest: string) => unknown> = {
  open(phone, rest) {
    const [name = ''] = rest.split(' ', 1);
    phone.open(name as RouteName, JSON.parse(rest.slice(name.length) || '{}'));
  },
  press: (phone, what) => phone.press(what),
  type(phone, rest) {
    const [field = ''] = rest.split(' ', 1);
    return phone.type(field, rest.slice(field.length + 1));
  },
  submit: phone => phone.submit(),
  back: phone => phone.back(),
};

async function main([system = 'android', as = 'maya']: string[]) {
  const backend = await startBackend();
  const phone = await startPhone({
    system: system as PhoneSystem,
    as: as === 'visitor' ? undefined : as,
    backendUrl: `http://localhost:${backend.port}`,
  });
  const show = async () => {
    await phone.rest();
    console.log([describe(phone), ...phone.complaints.splice(0).map(text => `FAILED ${text}`)].join('\n'));
  };

  await phone.waitUntil(() => phone.getPlace() === (as === 'visitor' || as === 'nobody' ? 'Welcome' : 'Home'));
  await show();
  for await (const line of createInterface({ input: process.stdin })) {
    const [name = ''] = line.trim().split(' ', 1);
    const step = steps[name];
    try {
      if (step) await step(phone, line.trim().slice(name.length + 1));
      else console.log(help);
    } catch (error) {
      console.log(String(error));
    }
    if (step) await show();
  }
  process.exit();
}

void main(process.argv.slice(2));
