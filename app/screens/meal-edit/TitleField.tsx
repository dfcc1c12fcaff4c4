import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { TitleInput } from '@/app/ui/fields';
import { Typography, useTheme } from '@/app/ui/theme';

interface TitleFieldProps {
  value: string;
  placeholder: string;
  onChangeText: (text: string) => void;
}

export function TitleField(props: TitleFieldProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const [isFocused, setFocused] = useState(false);
  const captionStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isFocused ? 0 : 1, { duration: 250 }),
  }));

  return (
    <View role="heading" style={styles.box}>
      <TitleInput {...props} onFocus={() => setFocused(true)} onBlur={() => setFocused(false)} />
      <Animated.Text style={[styles.caption, { color: colors.textSecondary }, captionStyle]}>
        {t('mealEdit.tapNameToEdit')}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 16 },
  caption: { ...Typography.Footnote13Regular, marginTop: 4 },
});
