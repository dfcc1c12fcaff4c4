import { type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FLOW_BUTTON_AREA_HEIGHT, FlowPage } from '@/app/ui/pageEngine';
import { useTheme } from '@/app/ui/theme';
import { LanguageButton } from './LanguageButton';
import { SignInLink, useAboveSignIn } from './SignInLink';

/** A welcome, with the ways to another language and to an account. */
export function IntroLayout({ children }: { children: ReactNode }) {
  const colors = useTheme();
  const aboveSignIn = useAboveSignIn();

  return (
    <>
      <FlowPage
        buttonAreaHeight={FLOW_BUTTON_AREA_HEIGHT - 16 + aboveSignIn}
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
