/*
 * Ties each bundled clip to a typed key, so that screens pick a video by group and name instead of
 * by path. The type lists the required keys and the table fills them with `require` calls. Their
 * paths are literals because Metro resolves them while bundling; a path put together at run time
 * would not be found.
 */
import type { VideoProps } from '@/platform/video/types';

/**
 * Taken from the player's own prop, so an entry always fits its `source`.
 */
type Clip = VideoProps['source'];
/**
 * A key that is missing or misspelt in the table fails the type check.
 */
type Clips<Name extends string> = Record<Name, Clip>;

type VideoAssets = {
  welcome: Clips<'video1' | 'video2' | 'video3' | 'notification' | 'welcome'>;
  /**
   * The greetings are joined on separately because they are a list, where `Clips` allows one clip
   * per name.
   */
  onboarding: Clips<
    | 'no_nationality_still_in_work'
    | 'no_nationality_woman_lean'
    | 'connect_with_nationality'
    | 'set_user_gender'
    | 'profile_photo_camera'
    | 'signUpMethods'
  > & { profile_photo_greetings: Clip[] };
  /**
   * Stands without a group, as a single clip. It requires the same file as
   * `onboarding.no_nationality_still_in_work`, so exchanging that file changes both places.
   */
  forgotPassword: Clip;
  signIn: Clips<'welcomeBack'>;
};

/** The clips that ship with the app, by group and key. `dev/art` draws them. */
export const videoAssets: VideoAssets = {
  welcome: {
    video1: require('@/assets/videos/video1.mp4'),
    video2: require('@/assets/videos/video2.mp4'),
    video3: require('@/assets/videos/video3.mp4'),
    notification: require('@/assets/videos/notification.mp4'),
    welcome: require('@/assets/videos/Welcome.mp4'),
  },
  onboarding: {
    no_nationality_still_in_work: require('@/assets/videos/onboarding/no_nationality_still_in_work.mp4'),
    no_nationality_woman_lean: require('@/assets/videos/onboarding/no_nationality_woman_lean.mp4'),
    connect_with_nationality: require('@/assets/videos/onboarding/connect_with_nationality.mp4'),
    set_user_gender: require('@/assets/videos/onboarding/set_user_gender.mp4'),
    profile_photo_camera: require('@/assets/videos/onboarding/profile_photo_camera.mp4'),
    signUpMethods: require('@/assets/videos/onboarding/sign_up_methods.mp4'),
    profile_photo_greetings: [
      require('@/assets/videos/onboarding/profile_photo_greetings/greeting1.mp4'),
      require('@/assets/videos/onboarding/profile_photo_greetings/greeting2.mp4'),
      require('@/assets/videos/onboarding/profile_photo_greetings/greeting3.mp4'),
      require('@/assets/videos/onboarding/profile_photo_greetings/greeting4.mp4'),
      require('@/assets/videos/onboarding/profile_photo_greetings/greeting5.mp4'),
    ],
  },
  forgotPassword: require('@/assets/videos/onboarding/no_nationality_still_in_work.mp4'),
  signIn: { welcomeBack: require('@/assets/videos/signIn.mp4') },
};
