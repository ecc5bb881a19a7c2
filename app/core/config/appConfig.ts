import { merge } from '@/core/collections';
import { environmentTypes } from '@/core/vocabulary/device';

import { buildEnvironment, localBackendUrl, settings, type SettingName } from './settings';

export const isDevEnv = buildEnvironment === environmentTypes.DEVELOPMENT;

const REQUEST_TIMEOUT = 60000;

/** A build for members is refused while a setting is missing, so none of them is empty there. */
const setting = (name: SettingName, inDevelopment = '') => settings[name] ?? inDevelopment;

const local = (path: string) => `${localBackendUrl}${path}`;

const common = {
  providers: {
    googlePlacesAPI: {
      url: setting('GOOGLE_PLACES_URL', local('/places/maps/api/place')),
      apiKey: setting('GOOGLE_PLACES_API_KEY', 'local-places-key'),
    },
    googleTranslateAPI: {
      url: setting('GOOGLE_TRANSLATE_URL', local('/translate/language/translate/v2')),
      apiKey: setting('GOOGLE_TRANSLATE_API_KEY', 'local-translate-key'),
    },
  },
};

type EnvironmentNames = {
  stockPhotoApp: string;
  indexPrefix: string;
  citiesIndex: string;
  recordSessions: boolean;
};

/** What both environments hold; they differ in their names, their switches and the settings of their build. */
const environmentBlock = ({ stockPhotoApp, indexPrefix, citiesIndex, recordSessions }: EnvironmentNames) => {
  const webUrl = setting('WEB_URL', local('/web'));
  return {
    api: { url: setting('API_URL', local('/v1')), timeout: REQUEST_TIMEOUT },
    services: { url: setting('SERVICES_URL', local('/services/v1')), timeout: REQUEST_TIMEOUT },
    web: { url: webUrl },
    healthCheckUrl: setting('HEALTH_CHECK_URL', local('/health')),
    imageHostUrl: setting('IMAGE_HOST_URL', local('/images')),
    invitationUrl: setting('INVITATION_URL', local('/invite')),
    /** Hosts whose web addresses the app opens itself. */
    linkHosts: setting('LINK_HOSTS', `${localBackendUrl.split('//')[1]},links.vardum.example`).split(','),
    updateDeploymentKey: setting('UPDATE_DEPLOYMENT_KEY'),
    /** Development only: where the browser build reaches the stand-ins of services that have no address above. */
    standInUrl: isDevEnv ? localBackendUrl : undefined,
    providers: {
      pushwoosh: {
        appId: setting('PUSHWOOSH_APP_ID', 'LOCAL-BUILD'),
        projectNumber: setting('PUSHWOOSH_PROJECT_NUMBER', '000000000000'),
      },
      unsplash: {
        app_name: stockPhotoApp,
        api: setting('UNSPLASH_URL', local('/stock-photos')),
        accessKey: setting('UNSPLASH_ACCESS_KEY', 'local-stock-photos-key'),
      },
      stream: { apiKey: setting('STREAM_API_KEY', 'localbackend') },
      logentries: { token: setting('LOGENTRIES_TOKEN', '00000000-0000-4000-8000-000000000000') },
      mixpanel: { token: setting('MIXPANEL_TOKEN', '0'.repeat(32)), fireEvents: undefined as boolean | undefined },
      algolia: {
        appId: setting('ALGOLIA_APP_ID', 'LOCALINDEX'),
        apiKey: setting('ALGOLIA_API_KEY', '0'.repeat(32)),
        indexPrefix,
      },
      testfairy: { recordSessions, token: setting('TESTFAIRY_TOKEN', 'local') },
      stats: { url: setting('STATS_URL', local('/stats')) },
      instagram: {
        clientId: setting('INSTAGRAM_CLIENT_ID', '000000000000000'),
        basicUrl: setting('INSTAGRAM_BASIC_URL', local('/photo-sharing/auth')),
        graphUrl: setting('INSTAGRAM_GRAPH_URL', local('/photo-sharing/media')),
        redirectUrl: `${webUrl}/instagram/callback`,
        scope: ['user_profile', 'user_media'],
      },
      elasticSearch: {
        url: setting('ELASTICSEARCH_URL', local('/city-search')),
        token: setting('ELASTICSEARCH_TOKEN', 'local-city-search-token'),
        cities_index: citiesIndex,
      },
    },
  };
};

const development = () =>
  merge(
    environmentBlock({
      stockPhotoApp: 'vardum_dev',
      indexPrefix: 'dev_',
      citiesIndex: '/dev_cities/dev_cities',
      recordSessions: false,
    }),
    { providers: { mixpanel: { fireEvents: process.env.EXPO_PUBLIC_FIRE_EVENTS === 'true' } } },
  );

const production = () =>
  environmentBlock({
    stockPhotoApp: 'vardum',
    indexPrefix: 'prod_',
    citiesIndex: '/prod_cities/prod_cities',
    recordSessions: true,
  });

/** Every address, time-out, identifier and key of the backend and of the outside services. */
export const appConfig = merge({}, common, isDevEnv ? development() : production());
