import { Image } from 'expo-image';

// Pictures go with words that say the same: a screen reader passes over all that have no label.
Object.assign(Image, { defaultProps: { accessibilityLabel: '' } });
