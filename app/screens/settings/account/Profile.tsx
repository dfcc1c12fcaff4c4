/*
 * Shows the avatar and the name of the signed-in user, both read from the auth state. The screen
 * changes nothing in the store; its one piece of local state records whether the picture could be
 * loaded.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { PageTitle } from '@/app/ui/bars';
import { Icons } from '@/app/ui/icons';
import { Page } from '@/app/ui/page/Page';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { circle, Typography, useTheme } from '@/app/ui/theme';

export function Profile() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { user } = useAppSelector(Selectors.Auth.getState);
  // Turns false at the first loading error, and the icon then replaces the picture until the
  // screen is mounted again.
  const [canShowAvatar, setCanShowAvatar] = useState(true);
  // Uses || and not ??, so that a blank name counts as missing: '  ' is trimmed to '', and the
  // email is shown instead.
  const name = user?.displayName?.trim() || user?.email?.trim();

  return (
    <Page
      bar={scrollY => <PageTitle title={t('settings.profile')} translationY={scrollY} />}
      contentStyle={styles.content}
    >
      <View style={[styles.avatar, { backgroundColor: colors.background }]}>
        {user?.avatarUrl && canShowAvatar ? (
          <RndFastImage
            source={{ uri: user.avatarUrl }}
            onError={() => setCanShowAvatar(false)}
            style={styles.image}
          />
        ) : (
          <Icons.px36.Avatar fill={colors.muted} />
        )}
      </View>
      <Text style={[styles.name, { color: colors.text }]}>{name}</Text>
    </Page>
  );
}

/**
 * The picture has the same size as its 64-point circle, and the hidden overflow cuts off its
 * corners.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingTop: 24 },
  avatar: { ...circle(64), overflow: 'hidden' },
  image: { width: 64, height: 64 },
  name: { ...Typography.Body17Semibold, textAlign: 'center' },
});
