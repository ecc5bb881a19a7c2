import { openBuild, type OpenBuild } from './openApp';

let app: OpenBuild;
beforeAll(async () => {
  app = await openBuild();
}, 60_000);
afterAll(() => app.close());

it('opens without a complaint and reaches its backend', async () => {
  const page = await app.openPhone();
  await page.getByText('vardum').first().waitFor();
  const health = await page.evaluate(() => fetch('http://localhost:4010/health').then(answer => answer.json()));
  expect(health).toEqual({ status: 'ok' });
  expect(app.problems).toEqual([]);
});
