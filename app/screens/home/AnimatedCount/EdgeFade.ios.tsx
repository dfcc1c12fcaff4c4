import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { type EdgeFadeProps } from './EdgeFade';

const CLEAR = 'rgba(0, 0, 0, 0)';
const SOLID = 'rgb(0, 0, 0)';

export function EdgeFade({ width, height, children }: EdgeFadeProps) {
  return (
    <MaskedView
      style={{ width, height }}
      maskElement={
        <LinearGradient
          colors={[CLEAR, SOLID, SOLID, CLEAR]}
          locations={[0, 0.18, 0.82, 1]}
          style={StyleSheet.absoluteFill}
        />
      }
    >
      {children}
    </MaskedView>
  );
}
