/**
 * Titles and descriptions of reminders, for one or two lines each. Calories are whole numbers.
 * `goalWeight` is the target weight with its unit, e.g. 70 kg. It can be above or below the current one.
 */
export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Good morning! 🌞',
    description: 'Log your breakfast while the coffee is still hot. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Plan ahead! 📅',
    description: 'Think lunch through now. 🥪 A snack in your bag helps too. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Pack a snack! 🥜',
    description: 'Nuts or fruit beat the vending machine. Plan your snacks now. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'First photo, then first bite! 📸',
    description: 'Snap your breakfast before you start eating. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Eggs or oats? 🥚',
    description: 'Whatever you pick, log it and notice how long it keeps you full. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Breakfast is better with a plan',
    description: "Let's map out today's meals, from the first bite to the last. 🥣🍽️",
  },
  gpt_breakfast_7: {
    title: "Tonight's dinner starts now",
    description: 'Take it out of the freezer before you leave. 🧊 What will it be?',
  },
  gpt_breakfast_8: {
    title: 'A slow start is fine. 🐢',
    description: "Eat when you're hungry, and log it when you do. 🥣",
  },
  gpt_breakfast_9: {
    title: 'Hello, hungry! 👋',
    description: "Let's log breakfast first and think about lunch after. 🥗",
  },
  gpt_breakfast_10: {
    title: 'Craving something sweet today? 🍦',
    description: 'Plan it in now and enjoy it without second thoughts. 😋',
  },
  gpt_breakfast_11: {
    title: 'Rise & log! 🌅',
    description: 'Breakfast takes a few minutes. Logging it takes a few seconds. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Morning mindset! 🤙',
    description: "Decide on your meals now, before you're too hungry to choose. 🧠",
  },
  gpt_breakfast_13: {
    title: 'Fuel up before you go! 🚴‍♂️',
    description: 'A proper breakfast rides with you all morning. Log it first. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Add some color! 🌈',
    description: 'Berries, tomatoes or spinach make any breakfast better. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Start with protein! 🍳',
    description: 'Eggs, yogurt or beans at breakfast keep you full for longer. 💪',
  },
  gpt_breakfast_16: {
    title: 'Busy day ahead! 💼',
    description: "Choose your lunch now, so that the day can't choose it for you. 📌",
  },
  gpt_breakfast_17: {
    title: 'Outsmart the afternoon! 🍫',
    description: 'Cravings love a skipped meal. Plan a snack for later. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Try this small trick! 🪄✨',
    description: "Log breakfast before you eat it. It's a tiny hack that sticks. 📝👌",
  },
  gpt_breakfast_19: {
    title: 'Water comes first! 💧🥛',
    description: 'Have a glass, then your breakfast, then a quick log. ✅',
  },
  gpt_breakfast_20: {
    title: 'Remember your reason.',
    description: "Keep your 'why' in mind when you plan today's meals.",
  },
  gpt_track_calories_1: {
    // “Big picture” means an overview, not an image.
    title: 'Small logs, big picture! 🧩',
    description: 'Each meal you log shows a little more of how you eat. 🔍',
  },
  gpt_track_calories_2: {
    title: "You've got this! 💪",
    description: "Log today's meals, and your goal is one day closer. 🎯",
  },
  gpt_track_calories_3: {
    title: 'Step by step, calorie by calorie. 📊',
    description: "That's how weight goals are reached. Log your next meal. 👣",
  },
  gpt_track_calories_4: {
    title: 'Missed a meal? 🤷',
    // An estimate is better than no entry.
    description: 'Add it now from memory. A rough guess beats a gap.',
  },
  gpt_track_calories_5: {
    title: 'Go for a walk! 🚶‍♀️',
    description: 'Then log it. Every bit of movement belongs to your day. 👟',
  },
  gpt_track_calories_6: {
    title: 'Oil counts, too! 🫒',
    description: 'A spoonful in the pan adds up. Log it with the meal. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Keep your rhythm! 🥁',
    description: "Log right after you eat, and there's nothing to catch up on. 🎶",
  },
  gpt_track_calories_8: {
    title: 'No perfect days needed! 🙂',
    description: "One big dinner won't undo your week. Log it and move on.",
  },
  gpt_track_calories_9: {
    title: 'A hack for busy days! ⚡️',
    description: 'Save the meals you eat often, and log them again with a tap. ❤️',
  },
  gpt_track_calories_10: {
    title: "Look how far you've come! 🏔️",
    description: "Open your statistics and see all the days you've tracked. 📈",
  },
  gpt_track_calories_11: {
    title: 'Eating out tonight? 🍝',
    description: 'Snap the plate before the first bite, then enjoy it. 📸',
  },
  gpt_track_calories_12: {
    title: 'Nobody grades your diary. 🤝',
    description: 'An honest log helps you most. Put the cookies in. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Hungry? Then eat! 🍽️',
    description: "If you're only bored, a short walk does more. Log what you have.",
  },
  gpt_track_calories_14: {
    // Encouragement. The emoji is a cyclist.
    title: 'Keep rolling! 🚴‍♂️',
    description: 'Your streak grows with every day you log. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Stay inspired! 🌈',
    description: "Try a vegetable you've never cooked, and log what you make of it. 🥦",
  },
  gpt_track_calories_16: {
    title: 'Flexible beats strict! 🤸‍♀️',
    description: "Leave room for the foods you love. That's a plan you can keep. 🍕",
  },
  gpt_track_calories_17: {
    title: 'Count your drinks! 🥤',
    description: 'Juice, latte, beer: easy to forget, quick to log. ☕',
  },
  gpt_track_calories_18: {
    title: 'Find out what keeps you full.',
    description: 'Your log knows. Have a look at the past few days. 👀',
  },
  gpt_track_calories_19: {
    title: 'Patience & progress! ⏳',
    description: 'Your weight goes up and down. Your habits are what counts.',
  },
  gpt_track_calories_20: {
    // Can appear at any time of day.
    title: 'All caught up? ✅',
    description: "Add what you've eaten since your last log, and your day is complete so far.",
  },
  features_push_1: {
    title: 'Time to log your meal 🍽️',
    description: "Take a photo of what you're eating - it's done in seconds.",
  },
  features_push_1_test_has_log: {
    title: 'Good start 👌',
    description: 'Your first meal is in — log the next one when you sit down to eat.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Almost done 💪',
    description: "You've started to log a meal. Let's finish it.",
  },
  features_push_1_test_not_started_log: {
    title: 'Ready when you are',
    description: 'A single meal is enough to get your plan going.',
  },
  features_push_3_test_has_log: {
    title: 'Keep the habit going',
    description: 'You logged yesterday. Begin today the same way, with breakfast.',
  },
  features_push_3_test_no_logs: {
    title: 'New day, new start 🌱',
    description: 'Log your first meal of the day — a photo is all you need.',
  },
  features_push_2: {
    title: 'Your weight plan is ready 🎯',
    description: "It's made for you and waiting - have a look at it now.",
  },
  features_push_3: {
    title: 'Today belongs in your diary 📝',
    description: "Record what you've eaten so far, snacks included.",
  },
  features_push_4: {
    title: 'Curious about fasting? 🌙',
    description: 'The night does most of the work - tap to see if it suits you.',
  },
  features_push_5: {
    title: 'Your plate = progress 🥗',
    description: "Track what's on it - that's how you find out what works.",
  },
  features_push_6: {
    title: 'Smart eating 💡',
    description: 'Your personal eating tips are ready - tap to read them.',
  },
  features_push_7: {
    title: 'See results sooner 📈',
    description: "Track your calories, and you'll know early what to adjust.",
  },
  features_push_8: {
    title: 'Step on the scale ⚖️',
    description: 'Weigh in every day, and the ups and downs turn into a trend.',
  },
  features_push_9: {
    title: 'Feeling tired? ⚡',
    description: 'It may come from your meals — log them and find out.',
  },
  features_push_10: {
    title: 'One step is enough today 👣',
    // A choice that helps to reach the goal.
    description: 'Take it toward your goal - your plan shows you which.',
  },
  weekly_weight_push: {
    monday: {
      title: 'New week, new check-in ⚖️',
      description: 'Log your weight today and track your progress.',
    },
    friday: {
      title: 'See your weekly progress 📊',
      description: 'Weigh in now to compare with Monday',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Log a meal with one photo',
    description: 'Snap your plate — Dovu counts the calories for you',
  },
  easyTracking_push_1_unfinished: {
    title: 'Almost there 👍',
    description: 'Take the photo — Dovu does the counting',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Ready for today?',
    description: 'Snap your breakfast and see your {{caloriesTotal}} kcal plan',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Start with a photo 📷',
    description: 'Snap your breakfast — Dovu counts the calories',
  },
  easyTracking_push_3_has_log_today: {
    title: '{{caloriesLeft}} kcal left today',
    description: 'Add your lunch — one photo is enough',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Your plan today: {{caloriesTotal}} kcal',
    description: 'A photo of your lunch is a good place to start',
  },
  easyTracking_push_4_active: {
    title: 'Keep it going',
    description: 'Snap your breakfast and see your {{caloriesTotal}} kcal for today',
  },
  easyTracking_push_4_lapsed: {
    title: 'Pick up where you left off',
    description: 'Snap a meal to see your {{caloriesTotal}} kcal for today',
  },
  easyTracking_push_4_never_logged: {
    title: 'One photo will do 📷',
    description: 'No typing, no searching — Dovu counts the calories',
  },
  easyTracking_push_5_active: {
    title: 'Breakfast, one photo',
    description: 'Logging takes seconds now — snap it and see your {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Your plan starts with a meal',
    description: 'Log one to start moving toward {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Your first step is half done',
    description: 'Finish logging your meal to set your plan in motion',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'One day closer',
    description: "Log today's meals to stay on track for {{goalWeight}}",
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Today is a good day to begin',
    description: 'Start logging today to reach {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: "You're on your way",
    description: 'Log your lunch to keep moving toward {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Stay on track for {{goalWeight}}',
    description: 'Log your lunch and see how your day is going',
  },
  weightLoss_push_4_active: {
    title: 'Your effort adds up',
    description: 'Log today to stay on track for {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'A missed day is just a day',
    description: 'Log a meal to get back on track for {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'It takes one meal to begin',
    description: 'Log it and make your first progress toward {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Your habit is taking shape',
    description: 'Keep logging to reach {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Your first insight is one meal away',
    description: 'Log it, and Dovu starts to learn how you eat',
  },
  insights_push_1_unfinished: {
    title: 'Your first insight is close',
    description: 'Finish your log, and Dovu can look for patterns',
  },
  insights_push_2_logged_yesterday: {
    title: 'A pattern is taking shape',
    description: "Log today's meals to see more of it",
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Your insights are waiting',
    description: 'Log your breakfast, and Dovu gets to work',
  },
  insights_push_3_has_log_today: {
    title: '{{caloriesLeft}} kcal left today',
    description: 'Log your lunch to complete the picture',
  },
  insights_push_3_no_log_today: {
    title: 'Today is still a blank page',
    description: 'Log your lunch, and Dovu can learn from it',
  },
  insights_push_4_active: {
    title: 'Two days of data',
    description: 'Log today, and the pattern gets clearer',
  },
  insights_push_4_lapsed: {
    title: 'Your insights are on pause',
    description: 'Log a meal to pick them up again',
  },
  insights_push_4_never_logged: {
    title: 'Curious how you really eat?',
    // For users who haven’t logged anything yet.
    description: 'Log one meal, and Dovu will start to tell you',
  },
  insights_push_5_active: {
    title: 'Your 3-day pattern is ready',
    description: 'Come and see what Dovu found in your meals',
  },
};
