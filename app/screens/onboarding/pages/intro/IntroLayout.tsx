import { type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FLOW_BUTTON_AREA_HEIGHT, FlowPage } from '@/app/ui/pageEngine';
import { useTheme } from '@/app/ui/theme';
import { LanguageButton } from './LanguageButton';
import { SignInLink, useSignInLinkHeight } from './SignInLink';

export function IntroLayout({ children }: { children: ReactNode }) {
  const colors = useTheme();
  const signInLinkHeight = useSignInLinkHeight();

  return (
    <>
      <FlowPage
        // The link replaces the margin of 16 points below the button.
        buttonAreaHeight={FLOW_BUTTON_AREA_HEIGHT - 16 + signInLinkHeight}
        contentStyle={styles.page}
      >
        {children}
      </FlowPage>
      <LanguageButton />
      <SignInLink color={colors.text} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 8, paddingTop: 0 },
});
