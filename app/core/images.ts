import { type ImageSourcePropType } from 'react-native';

import { get, has } from '@/core/collections';

// The pictures that ship with the app, by group and key. Loading this file loads references only; a picture's bytes are
// read when it is first shown. All are drawn at three times their size in points, so whoever shows one gives it a size.
const sources = {
  deals: {
    gift_box_men: require('@/assets/images/deals/gift_box_men.png'),
    gift_box_woman: require('@/assets/images/deals/gift_box_woman.png'),
  },
  welcome: {
    vardum: require('@/assets/images/vardum3x.png'),
  },
  signIn: {
    email: require('@/assets/images/signIn/email3x.png'),
  },
  signUp: {
    notFound: require('@/assets/images/signUp/invalidName3x.png'),
  },
  stories: {
    background_gradient: require('@/assets/images/stories/stories_background.png'),
  },
  feed: {
    avatar_placeholder: require('@/assets/images/feed/avatar_placeholder.png'),
  },
  emoji: {
    clap: require('@/assets/images/clap3x.png'),
    confetti: require('@/assets/images/confetti3x.png'),
    thumbUp: require('@/assets/images/thumb_up3x.png'),
    thanks: require('@/assets/images/thanks.png'),
  },
  common: {
    gradientDownTop: require('@/assets/images/gradients/gradient_down_top.png'),
    gradient_blue_white_topdown: require('@/assets/images/gradients/gradient_blue_white_topdown.png'),
    gradientTopDown: require('@/assets/images/gradients/gradient_topdown3x.png'),
    whiteGradientBottom: require('@/assets/images/gradients/white_gradient3x.png'),
    gradientGreen: require('@/assets/images/gradients/gradient_green.png'),
    gradientWhite: require('@/assets/images/gradients/gradient_white.png'),
    gradientLeftRight: require('@/assets/images/gradients/gradient_left_right.png'),
    gradientLeftRightSmall: require('@/assets/images/gradients/gradient_left_right_small.png'),
    gradientGreenWithVardumLogo: require('@/assets/images/gradients/gradient_green_with_vardum_logo.png'),
    gradientPaleGreyTwo: require('@/assets/images/gradients/gradient_pale_grey_two.png'),
    mask: require('@/assets/images/mask2x.png'),
    dotted_border: require('@/assets/images/dotted_border.png'),
    dotted_border_vertical: require('@/assets/images/dotted_border_vertical.png'),
    bottomRoundedBorder: require('@/assets/images/bottom_rounded_border.png'),
    avatar_colorful_border: require('@/assets/images/user_border.png'),
    no_saved_items: require('@/assets/images/no_saved_items.png'),
    gradientDarkBlue: require('@/assets/images/gradients/gradient_dark_blue.png'),
    empty_state: require('@/assets/images/search_empty_state.png'),
    empty_notification: require('@/assets/images/empty_notification.png'),
    empty_page_grey: require('@/assets/images/empty_page_grey.jpg'),
    vardum_logo: require('@/assets/images/vardum_logo.png'),
  },
  profile: {
    imageGradient: require('@/assets/images/profile/image_gradient.png'),
    imagePlaceholder: require('@/assets/images/profile/image_placeholder.jpg'),
    plane: require('@/assets/images/profile/plane_route3x.png'),
    hood: require('@/assets/images/profile/hood.png'),
    empty_state: require('@/assets/images/profile/empty_state.png'),
    other: require('@/assets/images/profile/other.png'),
  },
  page: {
    globePlaceholder: require('@/assets/images/page/globePlaceholder.png'),
    imagePlaceholder: require('@/assets/images/page/imagePlaceholder.png'),
  },
  chat: {
    hey: require('@/assets/images/chat/meet3x.png'),
    noMessages: require('@/assets/images/chat/envelopeX1.png'),
    noMessagesWithCta: require('@/assets/images/chat/envelope2X1.png'),
  },
  interactions: {
    coffee: require('@/assets/images/interactions/coffee.png'),
    drink: require('@/assets/images/interactions/drink.png'),
    business: require('@/assets/images/interactions/business.png'),
    indicators: {
      giveAndTake: require('@/assets/images/interactions/indicators/giveAndTake.png'),
      realEstate: require('@/assets/images/interactions/indicators/realEstate.png'),
      job: require('@/assets/images/interactions/indicators/job.png'),
    },
  },
  invite: {
    whatsapp: require('@/assets/images/invite/whatsapp3x.png'),
    messenger: require('@/assets/images/invite/messenger3x.png'),
  },
  entityImagePlaceholders: {
    guide: require('@/assets/images/suggestedItems/guide-headerx3.png'),
    like: require('@/assets/images/suggestedItems/Mini-like.png'),
    likeFill: require('@/assets/images/suggestedItems/Mini-Like-fill.png'),
    tipRequest: require('@/assets/images/suggestedItems/tipRequest3x.png'),
    recommendation: require('@/assets/images/suggestedItems/recommendation3x.png'),
    package: require('@/assets/images/suggestedItems/package3x.png'),
    promotion: require('@/assets/images/suggestedItems/promotion3x.png'),
    job: require('@/assets/images/suggestedItems/job3x.png'),
    realEstate: require('@/assets/images/suggestedItems/realEstate3x.png'),
    giveAndTake: require('@/assets/images/suggestedItems/giveAndTake3x.png'),
    statusUpdate: require('@/assets/images/suggestedItems/statusUpdate3x.png'),
    event: require('@/assets/images/suggestedItems/event3x.png'),
    group: require('@/assets/images/suggestedItems/group3x.png'),
    page: require('@/assets/images/suggestedItems/page3x.png'),
  },
  list: {
    comment: require('@/assets/images/list/comment.png'),
  },
  people: {
    main: require('@/assets/images/people/vardum.channels.png'),
    people: require('@/assets/images/people/people.png'),
    referral_program_people: require('@/assets/images/people/referral_program_people.png'),
    avatar_mask: require('@/assets/images/people/avatar_mask.png'),
    referral_redeemed_people: require('@/assets/images/people/referral_redeemed_people.png'),
    invite_banner_bg: require('@/assets/images/people/invite_banner_bg.png'),
    invite_banner_friends_bg: require('@/assets/images/people/invite_banner_friends_bg.png'),
  },
  neighborhood: {
    default: require('@/assets/images/neighborhood/no_hood3x.png'),
    no_hood: require('@/assets/images/neighborhood/no_hood_view2x.png'),
    hood_default: require('@/assets/images/neighborhood/hood_default2x.png'),
  },
  userEntity: {
    avatar_placeholder: require('@/assets/images/userEntity/avatar_placeholder.png'),
  },
  pageCreation: {
    lady: require('@/assets/images/pageCreation/lady.png'),
    lady2: require('@/assets/images/pageCreation/lady2.png'),
  },
  city: {
    event: require('@/assets/images/city/events.png'),
    people: require('@/assets/images/city/people2x.png'),
    giveAndTake: require('@/assets/images/city/giveAndTake.png'),
    job: require('@/assets/images/city/jobs.png'),
    realEstate: require('@/assets/images/city/realEstate.png'),
    tipRequest: require('@/assets/images/city/tipRequest.png'),
    recommendation: require('@/assets/images/city/recommendations2x.png'),
    groupAnnouncement: require('@/assets/images/city/announcements2x.png'),
    package: require('@/assets/images/city/packages2x.png'),
    promotion: require('@/assets/images/city/promotions2x.png'),
    deal: require('@/assets/images/city/deal.png'),
    profile: require('@/assets/images/city/profile.png'),
  },
  onboarding: {
    set_nationality_bg: require('@/assets/images/onboarding/men_points_on_globe.png'),
    steps_header_bg: require('@/assets/images/onboarding/green_map_with_planes.png'),
    israel_flag: require('@/assets/images/onboarding/israel.png'),
    belgium_flag: require('@/assets/images/onboarding/belgium.png'),
    france_flag: require('@/assets/images/onboarding/france.png'),
    india_flag: require('@/assets/images/onboarding/india.png'),
    oops: require('@/assets/images/onboarding/silent_monkey.png'),
    profile_photo_line: require('@/assets/images/onboarding/profile_photo_line.png'),
    skyline: require('@/assets/images/onboarding/skyline.png'),
    hi: require('@/assets/images/onboarding/hi.png'),
  },
  introduction: {
    introductionBg: require('@/assets/images/introduction/introductionBg.png'),
  },
  homeTab: {
    gradient: require('@/assets/images/homeTab/homeTabGradient.png'),
  },
  communityJoined: {
    post: require('@/assets/images/communityJoined/post.png'),
  },
  solutions: {
    realEstate: require('@/assets/images/solutions/realEstate.png'),
    giveAndTake: require('@/assets/images/solutions/giveAndTake.png'),
    job: require('@/assets/images/solutions/job.png'),
    event: require('@/assets/images/solutions/events.png'),
    bubbles: require('@/assets/images/solutions/bubbles.jpg'),
  },
  forgotPassword: {
    forgot: require('@/assets/images/forgotPassword/group220.png'),
  },
  setGender: {
    gender: require('@/assets/images/setGender/group369.png'),
  },
  notification: {
    empty: require('@/assets/images/notification/empty.png'),
  },
  modals: {
    man: require('@/assets/images/modals/man.png'),
  },
  alert: {
    job: require('@/assets/images/alert/job.png'),
    badge: require('@/assets/images/alert/badge.png'),
  },
  tabsFooter: {
    lightbulb_icon: require('@/assets/images/tabsFooter/lightbulb_icon.png'),
    lightbulb_icon_active: require('@/assets/images/tabsFooter/lightbulb_icon_active.png'),
    notification: require('@/assets/images/tabsFooter/notification.png'),
    profile_mask: require('@/assets/images/tabsFooter/profile_mask.png'),
    profile_mask_focused: require('@/assets/images/tabsFooter/profile_mask_focused.png'),
  },
  topics: {
    essentials: require('@/assets/images/topics/essentials.png'),
    family: require('@/assets/images/topics/family.png'),
    finance: require('@/assets/images/topics/finance.png'),
    eatDrink: require('@/assets/images/topics/eatDrink.png'),
    guides: require('@/assets/images/topics/guides.png'),
    health: require('@/assets/images/topics/health.png'),
    legal: require('@/assets/images/topics/legal.png'),
    lifestyle: require('@/assets/images/topics/lifestyle.png'),
    travel: require('@/assets/images/topics/travel.png'),
  },
  search: {
    realEstate: require('@/assets/images/search/realEstate.png'),
    giveAndTake: require('@/assets/images/search/giveAndTake.png'),
    job: require('@/assets/images/search/job.png'),
    event: require('@/assets/images/search/event.png'),
    deal: require('@/assets/images/search/deal.png'),
    neighborhood: require('@/assets/images/search/neighborhood.png'),
  },
  communityRoles: {
    expert: {
      background: require('@/assets/images/communityRoles/expertsPopupBackground.png'),
      banner: require('@/assets/images/communityRoles/expertsBannerBackground.png'),
      gradiantBackground: require('@/assets/images/communityRoles/expertsGradiantBackground.png'),
    },
    insiders: {
      background: require('@/assets/images/communityRoles/insidersPopupBackground.png'),
      banner: require('@/assets/images/communityRoles/insidersBannerBackground.png'),
      gradiantBackground: require('@/assets/images/communityRoles/insidersGradiantBackground.png'),
    },
  },
};

/** `require` has no type of its own: what it gives for a picture is a source for `Image`. */
type Typed<Sources> = {
  [Key in keyof Sources]: 0 extends 1 & Sources[Key] ? ImageSourcePropType : Typed<Sources[Key]>;
};

const images: Typed<typeof sources> = sources;

export default images;

/** The picture at a dotted path ("common.empty_notification"); nothing when the path names none. */
export const findImage = (path: string): ImageSourcePropType | undefined => get(has(images, path) && images, path);
