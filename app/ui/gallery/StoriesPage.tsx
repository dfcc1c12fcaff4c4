import { useNavigation } from '@react-navigation/native';
import { Images } from '@/app/assets/images';
import { Stories, type StoriesGroup } from '@/app/ui/stories';

const GROUP: StoriesGroup = {
  backgroundColor: '#33705C',
  stories: [
    { title: 'What sugar does', descriptions: ['It lifts you up.', 'Then it lets you fall.'] },
    {
      title: 'A picture',
      image: Images.meal.apple,
      textColor: '#222222',
      statusBarColor: 'dark',
    },
    { title: 'Try it', button: { text: 'Plan a meal', onPress: () => {} } },
  ],
};

export function StoriesPage() {
  const navigation = useNavigation();

  return <Stories storiesGroup={GROUP} onCloseButtonPress={navigation.goBack} />;
}
