/** Stories of the wellness tab, by slide. */
export const stories = {
  1: {
    title: 'Is Sugar Really Bad for You?',
    slides: {
      1: {
        title: 'Sugar Isn’t Poison',
        textOne:
          'Your body runs on glucose, a simple sugar. It makes it from fruit, bread, rice, and milk as well as from candy.',
        textTwo:
          'What matters is how much you eat, how often, and what comes along with it. A spoonful in your coffee won’t spoil a good day.',
      },
      2: {
        title: 'Natural or Added?',
        text: 'The sugar in an apple comes with water and fiber, so it reaches your blood slowly and fills you up. The sugar in a soda comes with little else: you can drink the sugar of a few apples in a minute and still be hungry. That’s why doctors worry about added sugar and not about fruit.',
      },
      3: {
        title: 'Where It Hides',
        textOne:
          'Ketchup, flavored yogurt, granola, salad dressing, and iced tea are often sweeter than they taste.',
        textTwo:
          'Read the list of ingredients. Syrup, honey, juice concentrate, and most words that end in “ose” are sugar. If one of them stands near the top, you’re holding a dessert.',
      },
      4: {
        title: 'Why You Want More',
        textOne:
          'Sweet food is quick energy, and your brain rewards you for finding it. That was useful when sweet meant ripe berries. It’s less useful beside a vending machine.',
        textTwo:
          'Cravings are strongest when you’re tired, stressed, or have skipped a meal. Sleep and a proper lunch do more than willpower.',
      },
      5: {
        title: 'A Sweet Balance',
        textOne:
          'Have your dessert after a meal instead of on its own. You’ll be happy with less, and your blood sugar will rise more gently.',
        textTwo:
          'Cut down in small steps, with a little less in your coffee each week. Your taste adapts, and one day the old amount will seem far too sweet.',
      },
    },
  },
  2: {
    title: 'Fasting Myths and What Is Really True',
    slides: {
      1: {
        title: 'Myth: You’ll Starve',
        textOne:
          'Going without food overnight is something your body does every day. It puts energy aside from your meals for exactly this.',
        textTwo:
          'Hunger comes in waves and often passes by itself. Water, tea, or black coffee will help you through. If you feel dizzy or unwell, stop and eat.',
      },
      2: {
        title: 'Myth: Muscles Melt',
        textOne:
          'A fast of sixteen hours won’t cost you your muscles. Your body turns to its stores of sugar and fat first.',
        textTwo:
          'Muscle goes when you eat too little for weeks and hardly move. Get enough protein while you eat, and keep lifting, carrying, and taking the stairs.',
      },
      3: {
        title: 'Myth: Eat Anything',
        textOne:
          'Fasting sets the time of your meals, not what’s in them. Eight hours are plenty of time for a whole day’s worth of chips.',
        textTwo:
          'When fasting helps with weight, it’s because people eat less in a shorter window. Vegetables, protein, and whole grains make that easier.',
      },
      4: {
        title: 'Myth: Longer Is Better',
        text: 'A fast that you can repeat is worth more than a heroic one that you dread. Many people feel fine with twelve to sixteen hours, half of them asleep. Very long fasts can leave you weak and end in a raid on the fridge. Try them only if your doctor agrees.',
      },
      5: {
        title: 'Fact: Not for Everyone',
        textOne:
          'Fasting isn’t for children and teenagers, for pregnancy or breastfeeding, or for anyone who has had an eating disorder.',
        textTwo:
          'If you have diabetes or take medicine with your meals, ask your doctor first. And if fasting isn’t your thing, regular meals will get you to your goal just as well.',
      },
    },
  },
  3: {
    title: 'Why You Should Eat With Those You Love',
    slides: {
      1: {
        title: 'More Than Food',
        textOne:
          'A shared meal is a pause, a conversation, and a reason to sit down. What’s on the plate almost comes second.',
        textTwo:
          'It doesn’t take a feast. Soup and bread with someone you like make a good evening, and nobody will remember whether the napkins matched.',
      },
      2: {
        title: 'You Slow Down',
        text: 'It’s hard to talk and wolf down your dinner at the same time. Between two stories your fork rests, and your stomach gets the time it needs to tell your brain that it has had enough. That takes a while, and a plate eaten alone in front of a screen is often empty before then.',
      },
      3: {
        title: 'You Cook Better',
        textOne:
          'Few people roast a tray of vegetables just for themselves. For two or four, it suddenly makes sense.',
        textTwo:
          'Share the work as well. One chops, one stirs, one sets the table. You’ll pick up each other’s tricks, and there may be leftovers for tomorrow’s lunch.',
      },
      4: {
        title: 'Children Are Watching',
        textOne:
          'Children learn to eat by looking at others. A parent who enjoys the broccoli is more convincing than any speech about it.',
        textTwo:
          'Let them help themselves and decide how much they want. New foods often need many tries, so keep offering them without any pressure.',
      },
      5: {
        title: 'No Phones Invited',
        text: 'Put the phones in another room, or at least face down. It feels odd for a few minutes, and then the talking starts. If you want to log your meal, take the photo before you sit down. Everything else in there can wait until the plates are empty.',
      },
      6: {
        title: 'Start With One Meal',
        textOne:
          'If your days don’t line up, choose one fixed meal a week. Sunday breakfast counts as much as dinner.',
        textTwo:
          'Living alone? Invite a neighbor, eat lunch with a colleague, or call a friend while you both cook. Company is a matter of planning, like the shopping.',
      },
    },
  },
  4: {
    title: 'How Do You Choose a Smart Snack?',
    slides: {
      1: {
        title: 'Are You Hungry?',
        textOne:
          'Before you open the cupboard, ask yourself whether you’d eat a plain apple right now. If the answer is yes, you’re hungry.',
        textTwo:
          'If only a cookie will do, you may be tired, bored, or thirsty. Have a glass of water and a few minutes of fresh air, then see how you feel.',
      },
      2: {
        title: 'Think in Pairs',
        textOne:
          'A good snack has two parts: something with fiber and something with protein or fat. Together they keep you going until dinner.',
        textTwo:
          'Try apple and peanut butter, carrots and hummus, berries and yogurt, or crackers and cheese. Each takes about a minute to make.',
      },
      3: {
        title: 'Mind the Portion',
        textOne:
          'Nuts are excellent food, and very easy to overeat. A small handful is a snack, while half a bag is a meal.',
        textTwo:
          'Put your portion in a bowl and put the package away. You’ll enjoy it more than eating from the bag, because you’ll notice that you’re eating.',
      },
      4: {
        title: 'Don’t Be Fooled',
        textOne:
          'Many bars, smoothies, and veggie chips look healthy and are close to candy. The front of the package is advertising.',
        textTwo:
          'Turn it around. A short list of ingredients that you’d find in a kitchen is a good sign. So is more fiber and protein than sugar.',
      },
      5: {
        title: 'Keep It Within Reach',
        textOne:
          'We eat what we see first. Put fruit on the table and cut vegetables at the front of the fridge. The cookies can live on the top shelf.',
        textTwo:
          'Carry something for long days, such as nuts, a banana, or a boiled egg. It’s cheaper than the bakery, and you’ve already chosen well.',
      },
    },
  },
  5: {
    title: 'The Gentle Way to Break Your Fast',
    slides: {
      1: {
        title: 'Take It Slow',
        textOne:
          'After many hours without food, your stomach would like a quiet start. Begin with a glass of water and a small portion.',
        textTwo:
          'Eat slowly and wait a few minutes before you take more. You may find that you need much less than your hungry eyes believe.',
      },
      2: {
        title: 'Good First Bites',
        text: 'Choose something soft and simple: yogurt with berries, scrambled eggs, oatmeal, a vegetable soup, or a banana with a few nuts. They’re easy to digest and bring some protein or fiber with them. A real meal can follow an hour later, when your appetite has calmed down.',
      },
      3: {
        title: 'What Can Wait',
        textOne:
          'Fried food, hot spices, and big piles of raw vegetables can give you cramps when your stomach is empty.',
        textTwo:
          'Sweets and juice make your blood sugar jump and drop again, and soon you’ll be hungry once more. Alcohol hits harder as well, so leave it for later or leave it out.',
      },
      4: {
        title: 'Plan It Before',
        text: 'The worst time to decide what to eat is the moment you’re allowed to. Get your first meal ready while you still feel relaxed: soak some oats in the evening, boil a few eggs, or freeze soup in portions. Then the end of your fast is a pleasure and not an emergency.',
      },
      5: {
        title: 'The Meals After',
        textOne:
          'You don’t have to make up for the hours you missed. Eat normal meals until you’re pleasantly full.',
        textTwo:
          'Fill half your plate with vegetables, and add protein, whole grains, and a little oil. You’ll sleep better and find your next fast easier to begin.',
      },
    },
  },
  6: {
    title: 'Eat Well and Boost Your Self-Esteem',
    slides: {
      1: {
        title: 'Food Is Not a Test',
        textOne:
          'You aren’t good because you had a salad, and you aren’t bad because you had fries. Food has no opinion of you.',
        textTwo:
          'People who drop the guilt often find it easier to eat well. There’s nothing to rebel against, and nothing to make up for.',
      },
      2: {
        // “Lifts” means to improve the mood.
        title: 'How Food Lifts You',
        textOne:
          'Your brain needs a steady supply of energy. Regular meals spare you the shaky, snappy hour before dinner.',
        textTwo:
          'Fish, nuts, beans, and leafy greens bring what your brain and nerves are built from.',
        textThree:
          'And cooking a proper dinner just for yourself says that you’re worth the trouble.',
      },
      3: {
        title: 'Small Promises Count',
        textOne:
          'Confidence grows when you keep your word to yourself. So make promises that you can keep on a bad day.',
        textTwo:
          '“A vegetable with every dinner” will do. “Never again chocolate” won’t. Each small promise you keep makes the next one a little easier.',
      },
      4: {
        title: 'Watch Your Words',
        textOne:
          'Listen to how you talk to yourself after a big meal. Would you say that to a friend?',
        textTwo:
          'Try plain facts in place of verdicts. “I ate more than I needed, and I was stressed” is something you can work with. “I have no discipline” isn’t even true.',
      },
      5: {
        title: 'Your Own Yardstick',
        textOne:
          'The bodies in your feed are posed, lit, and edited. Comparing yours with them is a game that nobody wins.',
        textTwo:
          'Compare yourself with last month’s you. Do you sleep better? Do the stairs feel shorter? Those are results as well, and no scale will show them.',
      },
      6: {
        title: 'Be on Your Side',
        textOne:
          'There will be days when nothing goes to plan. They belong to every change that lasts.',
        textTwo:
          'Eat your next meal as if nothing had happened. If thoughts about food or your body take up much of your day, talk to someone you trust or to a doctor. That’s strength, too.',
      },
    },
  },
  7: {
    title: 'How to Shop for Groceries the Healthy Way',
    slides: {
      1: {
        title: 'Eat First, Then Shop',
        textOne:
          'An empty stomach fills the cart. When you’re hungry, everything looks like a good idea, above all what you can eat in the car.',
        textTwo:
          'Have a snack before you leave. It’s the cheapest way to bring home fewer cookies, and it takes no willpower at all.',
      },
      2: {
        title: 'Write a List',
        textOne:
          'Plan three or four dinners, look at what’s already in the fridge, and write down the rest. The list does the thinking for you.',
        textTwo:
          'Leave one evening open for leftovers. You’ll throw away less, and you’ll be glad of it on the day when everything takes longer.',
      },
      3: {
        title: 'Start With the Greens',
        textOne:
          'Begin in the fruit and vegetable section and fill a good part of your cart there. Whatever is in season tastes best and costs less.',
        textTwo:
          'Pick one thing that you rarely buy. A fennel bulb or a bag of lentils can bring a tired menu back to life.',
      },
      4: {
        title: 'Frozen Is Fine',
        textOne:
          'Frozen vegetables are picked ripe and frozen soon after, so they keep most of their vitamins. They also wait patiently until you need them.',
        textTwo:
          'The same goes for canned beans, tomatoes, and fish. Choose the ones without added sugar and with little salt.',
      },
      5: {
        title: 'Read the Back',
        textOne:
          'The ingredients are listed by weight, with the largest amount first. The first three tell you most of what you need to know.',
        textTwo:
          'To compare two products, look at the values per 100 grams. Portion sizes on the package are often smaller than anybody’s real portion.',
      },
      6: {
        // How to make healthy eating easier at home.
        title: 'Make Home Easy',
        textOne:
          'What isn’t in your kitchen can’t call you at night. If ice cream is hard to resist, buy a single one when you feel like it.',
        textTwo:
          'Wash and cut some vegetables as soon as you’re back. Ten minutes now, and the healthy choice is the quick one all week.',
      },
    },
  },
  8: {
    title: 'Should You Skip Breakfast or Dinner?',
    slides: {
      1: {
        title: 'The Short Answer',
        text: 'Skip the meal that you’ll miss less. If you fast for sixteen hours, one main meal usually has to go, and both ways can work. What decides in the end is your appetite, your job, and the people you like to eat with. A plan that fits your life is one that you’ll still follow next month.',
      },
      2: {
        title: 'Without Breakfast',
        textOne:
          'This suits you if you’re never hungry in the morning. Coffee or tea without milk and sugar carries you to a late first meal.',
        textTwo:
          'You keep dinner with your family or friends. Just take care that lunch is a real meal, or the evening may turn into one long snack.',
      },
      3: {
        title: 'Without Dinner',
        textOne:
          'This suits early birds who wake up hungry. You eat when you’re active and go to bed with a light stomach.',
        textTwo:
          'Your body also handles carbs a little better early in the day. The hard part is social, since most invitations are for the evening.',
      },
      4: {
        title: 'Listen to Your Day',
        textOne:
          'Do you train in the morning? Then a breakfast afterward will do you good. Do you work late? Then an early last meal will be a struggle.',
        textTwo:
          'Try one way for a week or two, and note how you sleep, work, and feel. Then try the other. Your own notes beat any rule.',
      },
      5: {
        title: 'Neither Is Fine, Too',
        text: 'You don’t have to skip anything to lose weight. Three smaller meals a day can lead to the same result, and for many people they’re easier to live with. If skipping a meal makes you think about food all day, that’s a good reason to choose another way.',
      },
      6: {
        title: 'Make It Work',
        textOne:
          'Keep your hours roughly the same each day, weekends included. Your hunger learns the timetable within a week or so.',
        textTwo:
          'Put protein and vegetables into the meals that remain, as they now have more to do. And drink enough, as thirst likes to dress up as hunger.',
      },
    },
  },
  9: {
    title: 'Is It Good to Drink With Your Meals?',
    slides: {
      1: {
        title: 'An Old Warning',
        textOne:
          'Perhaps you’ve heard that water at the table thins your stomach juices and spoils digestion. It sounds logical.',
        textTwo:
          'But your stomach isn’t a glass with a fixed mixture. It makes as much acid as the meal needs, and a drink won’t stop it from doing its work.',
      },
      2: {
        title: 'What Water Does',
        text: 'Water softens your food and helps it on its way. It also makes room for pauses: a sip between bites slows you down, and you notice sooner that you’re full. If you eat plenty of fiber, you need the water even more, because fiber can only do its job when it has something to soak up.',
      },
      3: {
        title: 'Before the Meal',
        textOne:
          'A glass of water shortly before you eat can take the edge off your hunger. Some people eat a little less that way.',
        textTwo:
          'It’s a simple trick with no downside for most of us. If large drinks make you feel bloated, take small sips and spread them over the day.',
      },
      4: {
        title: 'Watch the Calories',
        textOne:
          'Juice, soda, beer, and sweet coffee bring calories that hardly fill you up. Two glasses with dinner can equal a second helping.',
        textTwo:
          'Make water your everyday drink, and treat the others as what they are. Lemon, mint, or cucumber helps if plain water bores you.',
      },
      5: {
        title: 'Coffee and Tea',
        textOne:
          'Coffee and black or green tea make it harder for your body to take up iron from plants. That matters if your iron is low.',
        textTwo:
          'Have them an hour or so after the meal instead. A little orange juice or some bell pepper with your lentils does the opposite and helps the iron in.',
      },
      6: {
        title: 'So, Cheers!',
        text: 'Drink with your meals if you like to, and don’t if you’d rather not. Your thirst is a good guide on most days. On hot days, when you exercise, and as you grow older, drink a little before you feel thirsty. If your doctor has set you a limit, that one counts.',
      },
    },
  },
  10: {
    title: 'What Fasting Does for Body and Mind',
    slides: {
      1: {
        title: 'The First Hours',
        textOne:
          'After a meal, your body lives on what you’ve just eaten and puts the rest aside. Insulin, the hormone that does the storing, is high.',
        textTwo:
          'Some hours later it drops, and the way to your reserves opens. You won’t notice much, except perhaps a growling stomach.',
      },
      2: {
        title: 'The Big Switch',
        textOne:
          'When the sugar stored in your liver runs low, your body burns more fat. For many people that begins after about twelve hours.',
        textTwo:
          'Part of the fat becomes ketones, which your brain can use as fuel. How soon this happens depends on your last meal and on how much you move.',
      },
      3: {
        title: 'Time to Tidy Up',
        textOne:
          'Cells take worn-out parts to pieces and use them again. Fasting seems to encourage that cleaning, at least in animals.',
        textTwo:
          'How much a daily fast does for people is still being studied. It’s a nice thought, but no reason to go hungry for longer than feels right.',
      },
      4: {
        title: 'A Clearer Head?',
        textOne:
          'Some people feel awake and focused while they fast. Others get a headache and a short temper, above all in the first week.',
        textTwo:
          'Both are common. Drink enough, and choose a shorter fast if they don’t pass. If you feel shaky, faint, or confused, stop and have something sweet at once.',
      },
      5: {
        title: 'A Calmer Appetite',
        textOne:
          'Fixed hours put an end to the constant question of whether to have a little something. For many, that’s the best part.',
        textTwo:
          'You also learn that hunger isn’t an alarm. It comes, it goes, and you can decide what to do about it. That helps on days without a fast as well.',
      },
    },
  },
};
