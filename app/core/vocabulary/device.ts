export {
  orientationTypes,
  type OrientationType,
  environmentTypes,
  type EnvironmentType,
  deviceTypes,
  type DeviceType,
  storageKeys,
} from './interactions';
