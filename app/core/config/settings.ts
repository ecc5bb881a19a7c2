import { environmentTypes } from '@/core/vocabulary/device';

/**
 * The build settings, read from the environment when the app is bundled. Each name stands written out, because the
 * bundler replaces whole expressions.
 */
export const settings = {
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  SERVICES_URL: process.env.EXPO_PUBLIC_SERVICES_URL,
  HEALTH_CHECK_URL: process.env.EXPO_PUBLIC_HEALTH_CHECK_URL,
  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL,
  STATS_URL: process.env.EXPO_PUBLIC_STATS_URL,
  IMAGE_HOST_URL: process.env.EXPO_PUBLIC_IMAGE_HOST_URL,
  INVITATION_URL: process.env.EXPO_PUBLIC_INVITATION_URL,
  LINK_HOSTS: process.env.EXPO_PUBLIC_LINK_HOSTS,
  UPDATE_DEPLOYMENT_KEY: process.env.EXPO_PUBLIC_UPDATE_DEPLOYMENT_KEY,
  PUSHWOOSH_APP_ID: process.env.EXPO_PUBLIC_PUSHWOOSH_APP_ID,
  PUSHWOOSH_PROJECT_NUMBER: process.env.EXPO_PUBLIC_PUSHWOOSH_PROJECT_NUMBER,
  UNSPLASH_URL: process.env.EXPO_PUBLIC_UNSPLASH_URL,
  UNSPLASH_ACCESS_KEY: process.env.EXPO_PUBLIC_UNSPLASH_ACCESS_KEY,
  STREAM_API_KEY: process.env.EXPO_PUBLIC_STREAM_API_KEY,
  LOGENTRIES_TOKEN: process.env.EXPO_PUBLIC_LOGENTRIES_TOKEN,
  MIXPANEL_TOKEN: process.env.EXPO_PUBLIC_MIXPANEL_TOKEN,
  ALGOLIA_APP_ID: process.env.EXPO_PUBLIC_ALGOLIA_APP_ID,
  ALGOLIA_API_KEY: process.env.EXPO_PUBLIC_ALGOLIA_API_KEY,
  TESTFAIRY_TOKEN: process.env.EXPO_PUBLIC_TESTFAIRY_TOKEN,
  INSTAGRAM_CLIENT_ID: process.env.EXPO_PUBLIC_INSTAGRAM_CLIENT_ID,
  INSTAGRAM_BASIC_URL: process.env.EXPO_PUBLIC_INSTAGRAM_BASIC_URL,
  INSTAGRAM_GRAPH_URL: process.env.EXPO_PUBLIC_INSTAGRAM_GRAPH_URL,
  ELASTICSEARCH_URL: process.env.EXPO_PUBLIC_ELASTICSEARCH_URL,
  ELASTICSEARCH_TOKEN: process.env.EXPO_PUBLIC_ELASTICSEARCH_TOKEN,
  GOOGLE_PLACES_URL: process.env.EXPO_PUBLIC_GOOGLE_PLACES_URL,
  GOOGLE_PLACES_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_PLACES_API_KEY,
  GOOGLE_TRANSLATE_URL: process.env.EXPO_PUBLIC_GOOGLE_TRANSLATE_URL,
  GOOGLE_TRANSLATE_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_TRANSLATE_API_KEY,
};

export type SettingName = keyof typeof settings;

/** One of `environmentTypes`. */
export const buildEnvironment = process.env.EXPO_PUBLIC_ENVIRONMENT ?? environmentTypes.DEVELOPMENT;

/** Where a development build finds the local backend. */
export const localBackendUrl = process.env.EXPO_PUBLIC_LOCAL_BACKEND_URL ?? 'http://localhost:4010';

type Variables = Record<string, string | undefined>;

/** What is wrong with a build for members, by the names of its environment variables. */
function findWrong(isWrong: (value?: string) => boolean, others: Variables): string[] {
  if (buildEnvironment === environmentTypes.DEVELOPMENT) return [];
  const named = Object.entries(settings).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value] as const);
  return [...named, ...Object.entries(others)].flatMap(([name, value]) => (isWrong(value) ? [name] : []));
}

/** The settings that are missing. `others` are those of the build alone. */
export const findMissingSettings = (others: Variables) => findWrong(value => !value, others);

/** The addresses that would be asked without encryption. */
export const findPlainAddresses = (others: Variables) => findWrong(value => /^http:/i.test(value ?? ''), others);
