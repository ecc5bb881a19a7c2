import { mkdirSync, writeFileSync } from 'node:fs';

import { actions } from './animations/actions';
import { banners } from './animations/banners';
import { modals } from './animations/modals';
import { notifications } from './animations/notifications';
import { drawSolutionsHeader } from './animations/solutionsHeader';
import { tabBar } from './animations/tabBar';

/** Writes the vector animations that the app plays. */
export async function writeAnimations() {
  const header = await drawSolutionsHeader();
  const folders = { actions, banners, customTab: tabBar, modals, notifications, solutions: { header } };
  for (const [folder, animations] of Object.entries(folders)) {
    const target = `app/assets/animations/${folder}`;
    mkdirSync(target, { recursive: true });
    for (const [name, animation] of Object.entries(animations)) {
      writeFileSync(`${target}/${name}.json`, `${JSON.stringify(animation)}\n`);
    }
  }
}
