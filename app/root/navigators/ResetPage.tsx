import { View } from 'react-native';

/** Shown for the moment in which navigation and store begin anew. */
export const ResetPage = () => <View />;
