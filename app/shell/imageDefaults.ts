import { Image } from 'expo-image';

// Images are decorative by default, so screen readers skip those without a label.
Object.assign(Image, { defaultProps: { accessibilityLabel: '' } });
