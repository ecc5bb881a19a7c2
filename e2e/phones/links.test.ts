import ts from 'typescript';

import { openings } from './openings';
import { startBackend, type Backend } from '../../dev/backend/server';
import { describe as describeScreen } from '../../dev/phone/describe';
import { startPhone, type Phone } from '../../dev/phone/startPhone';

let backend: Backend;
let phone: Phone;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => {
  phone.switchOff();
  return backend.close();
});

/** The names of all that some route takes, as a text or as something else. */
function readParams() {
  const { config } = ts.readConfigFile('tsconfig.json', file => ts.sys.readFile(file));
  const { options } = ts.parseJsonConfigFileContent(config, ts.sys, '.');
  const program = ts.createProgram(['app/root/navigators/screenRegistry.ts'], options);
  const checker = program.getTypeChecker();
  const file = program.getSourceFiles().find(({ fileName }) => fileName.endsWith('/navigation/routeParams.ts'));
  const module = file && checker.getSymbolAtLocation(file);
  const routes = module && checker.getExportsOfModule(module).find(({ name }) => name === 'RouteParams');
  if (!routes) throw new Error('The routes have moved');
  const propertiesOf = (type: ts.Type) =>
    checker.getPropertiesOfType(type).map(symbol => ({ name: symbol.name, type: checker.getTypeOfSymbol(symbol) }));
  const isText = (type: ts.Type): boolean =>
    type.isUnion() ? type.types.some(isText) : Boolean(type.flags & ts.TypeFlags.String);
  const params = propertiesOf(checker.getDeclaredTypeOfSymbol(routes)).flatMap(({ type }) => propertiesOf(type));
  const texts = new Set(params.filter(({ type }) => isText(type)).map(({ name }) => name));
  const others = new Set(params.map(({ name }) => name).filter(name => !texts.has(name)));
  return { texts: [...texts], others: [...others] };
}

/** Screens name tags and kinds that are new to them by their own word, but never by a sentence. */
const choices = ['tags', 'chosenFilter', 'theme', 'selectedTheme', 'tagName', 'subTag', 'postType', 'entityType'];

const isPlain = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

it('shows no words of a link as its own, and hands the phone none for a flag, whatever screen that opens', async () => {
  const { texts, others } = readParams();
  const flags = others.map(name => [name, 'no-flag']);
  const words = texts.map(name => [name, choices.includes(name) ? 'words_from_a_stranger' : 'stranger']);
  expect(words.length).toBeGreaterThan(100);
  phone = await startPhone({ system: 'android', as: 'maya', backendUrl: `http://localhost:${backend.port}` });
  await phone.waitUntil(() => phone.getPlace() === 'Home');

  const opened = new Set<string>();
  const found: string[] = [];
  for (const route of phone.getRoutes()) {
    for (const given of openings[route] ?? [{}]) {
      // What the screen needs to show anything: ids and choices of its own.
      const own = Object.entries(given).filter(([name, value]) => isPlain(value) && /(Id|Type|^type|heme)$/.test(name));
      const query = new URLSearchParams(Object.fromEntries([...words, ...flags, ['screenName', route], ...own]));
      phone.raise('url', { url: `vardum://?${String(query).replaceAll('+', '%20')}` });
      await phone.rest();
      if (phone.getPlace() === route) opened.add(route);
      const shown = describeScreen(phone).replace(/#\S+/g, '');
      if (/stranger/i.test(shown)) found.push(shown);
      for (const [{ name, props }] of phone.screen.getViews())
        if (Object.values(props).includes('no-flag')) found.push(`${route}: ${name}`);
      phone.close();
    }
  }
  expect(found).toEqual([]);
  expect(opened.size).toBeGreaterThan(50);
});
