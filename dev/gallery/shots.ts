// Pictures of every page of the gallery: `npm run gallery:shots -- FOLDER [PAGE ...]`.
import { mkdirSync, readdirSync } from 'node:fs';
import path from 'node:path';

import { openBuild } from '../../e2e/openApp';
import { exportRoot } from '../exportRoot';

const views = [
  { words: 'english', width: 390 },
  { words: 'english', width: 320 },
  { words: 'long', width: 320 },
  { words: 'hebrew', width: 390 },
];

const allPages = () => readdirSync(path.join(__dirname, 'examples')).map(file => path.parse(file).name);

async function takeShots(root: string, target: string, pages: string[]) {
  const gallery = await openBuild(root);
  for (const { words, width } of views) {
    const page = await gallery.openPhone({ viewport: { width, height: 700 }, deviceScaleFactor: 2 });
    // A development build looks for its bundler.
    await page.routeWebSocket(/\/(hot|message)$/, () => {});
    page.on('console', message => message.type() === 'warning' && gallery.problems.push(message.text()));
    for (const example of pages) {
      const seen = gallery.problems.length;
      await page.goto(`/?example=${example}&words=${words}`);
      // A clip keeps the network busy for as long as it plays.
      await page.waitForLoadState('networkidle', { timeout: 5000 }).catch(() => {});
      // The page scrolls inside the screen: a screen as high as its content shows all of it.
      const height = await page.evaluate(() => {
        const scrolled = [...document.querySelectorAll('*')].map(element => element.scrollHeight);
        return Math.max(...scrolled);
      });
      await page.setViewportSize({ width, height });
      await page.waitForTimeout(400);
      await page.screenshot({ path: path.join(target, `${example}-${words}-${width}.png`) });
      await page.setViewportSize({ width, height: 700 });
      gallery.problems.slice(seen).forEach(problem => console.log(`${example}, ${words}: ${problem}`));
    }
    await page.context().close();
  }
  await gallery.close();
}

async function main([target = 'gallery-shots', ...pages]: string[]) {
  mkdirSync(target, { recursive: true });
  const build = exportRoot('gallery', '--dev');
  try {
    await takeShots(build.folder, target, pages.length ? pages : allPages());
  } finally {
    build.remove();
  }
}

void main(process.argv.slice(2));
