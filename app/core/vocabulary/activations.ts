export { activationTypes, type ActivationType, activationSubTypes, type ActivationSubType } from './content';
export { editorFeaturesTypes, type EditorFeature } from './interactions';
