import dayjs from 'dayjs';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Easing, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { RndBlurView } from '@/app/ui/blur/RndBlurView';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { NavBar, PageTitle } from '@/app/ui/bars';
import { RoundButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { ReanimatedText, RichText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { GallerySection } from './GallerySection';

const DAYS = [dayjs(), dayjs().subtract(3, 'day'), dayjs().subtract(1, 'year')];

function Counter() {
  const colors = useTheme();
  const count = useSharedValue(0);
  const text = useDerivedValue(() => Math.round(count.get()));

  useEffect(() => count.set(withTiming(1000, { duration: 5000, easing: Easing.linear })), [count]);

  return (
    <ReanimatedText text={text} style={[Typography.Rounded34Semibold, { color: colors.text }]} />
  );
}

export function TextsPage() {
  const colors = useTheme();
  const scrollY = useSharedValue(100);
  const text = [Typography.Body17Regular, { color: colors.text }];

  return (
    <>
      <GallerySection title="PageTitle of a scrolled page">
        <PageTitle title="Calorie goal" translationY={scrollY} />
      </GallerySection>
      <GallerySection title="NavBar with two buttons">
        <NavBar title="Fasting" />
        <NavBar title="Statistics" translationY={scrollY} onClosePress={() => {}}>
          <RoundButton Icon={Icons.px24.Plus} accessibilityLabel="Add" onPress={() => {}} />
        </NavBar>
      </GallerySection>
      <GallerySection title="ReanimatedText, RichText">
        <Counter />
        <RichText
          text="Fast for <bold>16 hours</bold> a day"
          tags={{ bold: [Typography.Body17Bold, { color: colors.textSuccess }] }}
          style={text}
        />
      </GallerySection>
      <GallerySection title="RndBlurView over the same text">
        <View>
          <Text style={text}>Weight over the last four weeks</Text>
          <RndBlurView style={styles.blur} />
        </View>
      </GallerySection>
      <GallerySection title="DateTimeStrings">
        {DAYS.map(day => (
          <Text key={day.valueOf()} style={text}>
            {DateTimeStrings.getTimeString(day)} · {DateTimeStrings.getDateString(day)}
          </Text>
        ))}
      </GallerySection>
    </>
  );
}

const styles = StyleSheet.create({
  blur: { position: 'absolute', top: 0, bottom: 0, start: 100, end: 0 },
});
