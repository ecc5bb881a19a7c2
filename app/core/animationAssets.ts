import thanks from '@/assets/animations/actions/thanks.json';
import invite_banner from '@/assets/animations/banners/invite_banner.json';
import activity from '@/assets/animations/customTab/activity.json';
import deals from '@/assets/animations/customTab/deals.json';
import groups from '@/assets/animations/customTab/groups.json';
import home from '@/assets/animations/customTab/home.json';
import new_badge from '@/assets/animations/customTab/new_badge.json';
import people from '@/assets/animations/customTab/people.json';
import solutions from '@/assets/animations/customTab/solutions.json';
import deal_posted from '@/assets/animations/modals/deal_posted.json';
import complete_your_profile_cta from '@/assets/animations/notifications/complete_your_profile_cta.json';
import header from '@/assets/animations/solutions/header.json';

/** The app's vector animations, by group and key. */
export const animationAssets = {
  actions: { thanks },
  banners: { invite_banner },
  customTab: { home, people, solutions, groups, activity, deals, new_badge },
  modals: { deal_posted },
  notifications: { complete_your_profile_cta },
  solutions: { header },
};
