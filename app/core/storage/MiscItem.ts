import type { NationalityGroupRecord } from '@/core/records/member';

import { StorageItem } from './StorageItem';

export type Misc = {
  /** The app has been opened on this device before. */
  hasOpened?: boolean;
  /** The guides that have been shown, by name. */
  annotations?: Record<string, boolean>;
  /** Chosen while no member is signed in. */
  language?: string | null;
  /** By hand, and not by the sign-up wizard. */
  isLanguageChosen?: boolean;
  /** Spoken until the sign-up wizard followed the newcomer's countries. */
  languageBefore?: string;
  /** Signed up, and still in the sign-up wizard. */
  isNewUser?: boolean;
  /** With a community by now, of which the server has yet to be told. */
  isNewToServer?: boolean;
  /** The first view has been counted and the second one not yet. */
  hasFirstView?: boolean;
  isPushPermitted?: boolean;
  hasViewedDeals?: boolean;
  /** The countries chosen in the sign-up wizard, and the group that gathers who moves between them. */
  nationalityChoices?: {
    matchedNationality?: NationalityGroupRecord | null;
    originCountry?: { countryCode?: number; adjustedName?: string };
    destinationCountry?: { countryCode?: number; adjustedName?: string };
  } | null;
  /** The step at which the sign-up wizard goes on. */
  onboardingPersistentScreen?: string | null;
};

/** What the app remembers of the device rather than of the member. */
export class MiscItem extends StorageItem<Misc> {
  async isFirstSession() {
    return !(await this.get())?.hasOpened;
  }

  updateHasOpened() {
    return this.update({ hasOpened: true });
  }

  async isNewUser() {
    return Boolean((await this.get())?.isNewUser);
  }

  updateHasFirstView(hasFirstView: boolean) {
    return this.update({ hasFirstView });
  }

  async hasFirstView() {
    return Boolean((await this.get())?.hasFirstView);
  }

  updateAnnotations(changes: Record<string, boolean> = {}) {
    return this.changeInBackground(misc => ({ ...misc, annotations: { ...misc?.annotations, ...changes } }));
  }

  /** What outlives a sign-out. */
  removeNonUserData() {
    return this.changeInBackground(misc => ({ annotations: { ...misc?.annotations }, hasOpened: misc?.hasOpened }));
  }

  remove() {
    return this.removeNonUserData();
  }
}
