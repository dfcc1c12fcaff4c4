import { useRef } from 'react';
import { Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { Backdrop, ModalLayer, Overlay } from '@/app/ui/overlay';
import { AutoSizeText } from '@/app/ui/text';
import { useLanguageProps } from '@/app/ui/text/useLanguageProps';
import { useTheme } from '@/app/ui/theme';
import { ENTRY_HEIGHT, useMenuPanelStyles } from './MenuPanel.styles';
import { type MenuAnchor, type MenuEntry } from './types';

interface MenuPanelProps {
  accessibilityLabel: string;
  anchor: MenuAnchor;
  entries: MenuEntry[];
  onClose: () => void;
}

const GAP = 8;

/** Text sizing next to an icon, which leaves 220 points on the narrowest phones. */
const TEXT_SIZING = { reservedWidth: 100, charWidth: 0.62 };

/** React Native's types omit this role. */
const RADIO_ROLE = 'menuitemradio' as 'menuitem';

/** Positions the menu where there is more space, aligned with the closer side of the window. */
function useMenuPosition({ x, y, width, height }: MenuAnchor, count: number) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const isRightToLeft = useIsRightToLeft();
  const offsetFromCenter = x + width / 2 - window.width / 2;
  // An anchor as wide as the window gets its menu at the start edge.
  const isAtRight = offsetFromCenter > (isRightToLeft ? -1 : 1);
  const top = insets.top + GAP;
  const bottom = insets.bottom + GAP;
  const below = y + height + GAP;
  const spaceBelow = window.height - bottom - below;
  const isBelow = count * ENTRY_HEIGHT <= spaceBelow || spaceBelow >= y - GAP - top;

  return {
    alignItems: isAtRight === isRightToLeft ? ('flex-start' as const) : ('flex-end' as const),
    justifyContent: isBelow ? ('flex-start' as const) : ('flex-end' as const),
    paddingTop: isBelow ? below : top,
    paddingBottom: isBelow ? bottom : window.height - y + GAP,
  };
}

export function MenuPanel({ accessibilityLabel, anchor, entries, onClose }: MenuPanelProps) {
  const colors = useTheme();
  const styles = useMenuPanelStyles();
  const getLanguageProps = useLanguageProps();
  const position = useMenuPosition(anchor, entries.length);
  const list = useRef<ScrollView>(null);
  const selectedIndex = entries.findIndex(({ isSelected }) => isSelected);

  const scrollToSelected = () =>
    list.current?.scrollTo({ y: Math.max(0, selectedIndex - 2) * ENTRY_HEIGHT, animated: false });

  function choose({ onPress }: MenuEntry) {
    Haptics.tap();
    onClose();
    onPress();
  }

  return (
    <Overlay>
      <ModalLayer accessibilityLabel={accessibilityLabel} onBack={onClose}>
        <Backdrop onPress={onClose} />
        <View pointerEvents="box-none" style={[styles.container, position]}>
          <Animated.View role="menu" entering={FadeIn.duration(120)} style={styles.panel}>
            <ScrollView ref={list} bounces={false} onContentSizeChange={scrollToSelected}>
              {entries.map((entry, index) => {
                const { title, isDestructive, isSelected } = entry;
                const Icon = isSelected ? Icons.px24.Checkmark : entry.Icon;
                const color = isDestructive ? colors.textDanger : colors.text;

                return (
                  <Pressable
                    key={title}
                    {...getLanguageProps(entry.language)}
                    role={isSelected === undefined ? 'menuitem' : RADIO_ROLE}
                    aria-checked={isSelected}
                    aria-label={title}
                    onPress={() => choose(entry)}
                    style={({ pressed }) => [
                      styles.entry,
                      index > 0 && styles.separator,
                      pressed && styles.pressed,
                    ]}
                  >
                    <AutoSizeText {...TEXT_SIZING} style={[styles.title, { color }]}>
                      {title}
                    </AutoSizeText>
                    {Icon && <Icon width={20} height={20} fill={color} />}
                  </Pressable>
                );
              })}
            </ScrollView>
          </Animated.View>
        </View>
      </ModalLayer>
    </Overlay>
  );
}
