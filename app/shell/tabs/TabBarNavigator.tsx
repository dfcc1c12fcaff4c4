import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Icons } from '@/app/ui/icons';
import { type RouteParams } from '@/app/ui/navigation/routeParams';
import { NavigationStack } from '@/app/ui/navigation/routes';
import { tabLayout } from '../stacks/presentations';
import { FastingStack, HomeStack, WeightStack, WellnessStack } from '../stacks/tabStacks';
import { TabBar } from './TabBar';
import { TabBarFastingIcon } from './TabBarFastingIcon';
import { TabBarIcon } from './TabBarIcon';

const Tab = createBottomTabNavigator<RouteParams>();

export function TabBarNavigator() {
  const { t } = useTranslation();

  return (
    <Tab.Navigator
      tabBar={props => <TabBar {...props} />}
      screenLayout={tabLayout}
      // The custom tab bar floats over the screens.
      screenOptions={{ headerShown: false, tabBarStyle: { position: 'absolute' } }}
    >
      <Tab.Screen
        name={NavigationStack.Home}
        component={HomeStack}
        options={{
          tabBarLabel: t('tabs.home'),
          tabBarIcon: ({ focused }) => <TabBarIcon Icon={Icons.px28.Home} focused={focused} />,
        }}
      />
      <Tab.Screen
        name={NavigationStack.Fasting}
        component={FastingStack}
        options={{
          tabBarLabel: t('tabs.fasting'),
          tabBarIcon: ({ focused }) => <TabBarFastingIcon focused={focused} />,
        }}
      />
      <Tab.Screen
        name={NavigationStack.Weight}
        component={WeightStack}
        options={{
          tabBarLabel: t('tabs.weight'),
          tabBarIcon: ({ focused }) => <TabBarIcon Icon={Icons.px28.Weight} focused={focused} />,
        }}
        listeners={{ tabPress: () => AnalyticsEvents.Weight.shown() }}
      />
      <Tab.Screen
        name={NavigationStack.Wellness}
        component={WellnessStack}
        options={{
          tabBarLabel: t('tabs.wellness'),
          tabBarIcon: ({ focused }) => <TabBarIcon Icon={Icons.px28.Wellness} focused={focused} />,
        }}
      />
    </Tab.Navigator>
  );
}
