import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PBNavBar } from '@/app/ui/developer/controls';
import { AppTheme, useTheme } from '@/app/ui/theme';

interface DevScreenProps {
  title: string;
  children: ReactNode;
}

function Page({ title, children }: DevScreenProps) {
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();

  return (
    <View style={[styles.page, { backgroundColor: colors.background, paddingTop: top }]}>
      <PBNavBar title={title} onBackPress={navigation.goBack} />
      {children}
    </View>
  );
}

/** Layout of the developer screens. Always uses the `dev` theme. */
export function DevScreen(props: DevScreenProps) {
  return (
    <AppTheme selectedTheme="dev">
      <StatusBar style="light" />
      <Page {...props} />
    </AppTheme>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
