import { View, type ViewProps } from 'react-native';

/** Texts that screen readers read together. */
export const TextGroup = (props: ViewProps) => <View accessible {...props} />;
