import { createContext, type ReactNode, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { subscribeNavState } from '@/app/ui/navigation/navState';
import { Sheet, type SheetHandle } from '@/app/ui/sheets';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { type MenuAction } from './types';

export const ActionMenuContext = createContext<(actions: MenuAction[]) => void>(() => {});

/** Renders action menus as a bottom sheet on platforms without native ones. */
export function ActionMenuHost({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const isHandled = useRef(false);
  const [actions, setActions] = useState<MenuAction[]>([]);

  // Other sheets are rendered inside their screen, and close when it loses focus.
  useEffect(() => subscribeNavState(() => sheet.current?.close()), []);

  function show(next: MenuAction[]) {
    isHandled.current = false;
    setActions(next);
    void sheet.current?.open();
  }

  const choose = (action?: MenuAction) => () => {
    if (isHandled.current) return;
    isHandled.current = true;
    sheet.current?.close();
    action?.onPress();
  };

  return (
    <ActionMenuContext value={show}>
      {children}
      <Sheet
        ref={sheet}
        accessibilityLabel={joinLabel(...actions.map(({ title }) => title))}
        backdropOpacity={0.32}
        radius={24}
        hasDragHandle={false}
      >
        <View style={[styles.entries, { paddingBottom: bottom + 16 }]}>
          {/* `undefined` is the cancel button. */}
          {[...actions, undefined].map(action => (
            <Pressable
              key={action?.title ?? ''}
              accessibilityRole="button"
              onPress={choose(action)}
              style={({ pressed }) => [
                styles.entry,
                pressed && { backgroundColor: colors.background },
              ]}
            >
              <Text style={[styles.title, { color: colors.text }]}>
                {action?.title ?? t('cancel')}
              </Text>
            </Pressable>
          ))}
        </View>
      </Sheet>
    </ActionMenuContext>
  );
}

const styles = StyleSheet.create({
  entries: { paddingTop: 8 },
  entry: { minHeight: 56, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  title: Typography.Body17Medium,
});
