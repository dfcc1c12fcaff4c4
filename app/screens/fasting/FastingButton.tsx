import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { FastingStatus } from '@/app/state/fasting/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { BaseModal, type BaseModalHandle } from '@/app/ui/sheets';
import { Typography, useTheme } from '@/app/ui/theme';
import { useToggleFast } from './useToggleFast';

export function FastingButton() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { status } = useAppSelector(Selectors.Fasting.getState);
  const sheet = useRef<BaseModalHandle>(null);
  const toggle = useToggleFast(sheet);

  const isFasting = status === FastingStatus.fasting;
  const Icon = isFasting ? Icons.px24.Stop : Icons.px24.Play;

  return (
    <>
      <PressableScale
        hitSlop={16}
        withHaptic
        onPress={toggle}
        containerStyle={styles.container}
        style={[styles.button, { backgroundColor: isFasting ? colors.background : colors.brand }]}
      >
        <Icon fill={isFasting ? colors.brand : colors.text} />
        <Text style={[styles.title, { color: colors.text }]}>
          {t(isFasting ? 'fasting.endFast' : 'fasting.startFast')}
        </Text>
      </PressableScale>
      <BaseModal ref={sheet} closeOnBackdropPress />
    </>
  );
}

const styles = StyleSheet.create({
  container: { alignSelf: 'center', marginTop: 20 },
  button: {
    minHeight: 48,
    borderRadius: 999,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 16,
    paddingEnd: 24,
  },
  title: Typography.Body17Semibold,
});
