export const gptNotifications = {
  gpt_breakfast_1: {
    title: '좋은 아침! 🌞',
    description: '커피가 식기 전에 아침 식사를 기록하세요. ☕🍞',
  },
  gpt_breakfast_2: {
    title: '미리 계획하세요! 📅',
    description: '지금 점심을 정해 보세요. 🥪 가방에 간식을 넣어 두면 더 좋습니다. 🍎',
  },
  gpt_breakfast_3: {
    title: '간식을 챙기세요! 🥜',
    description: '자판기보다 견과류나 과일이 낫습니다. 지금 간식을 계획하세요. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: '사진 먼저, 한 입은 다음! 📸',
    description: '먹기 전에 아침 식사를 찍으세요. 🍳',
  },
  gpt_breakfast_5: {
    title: '계란? 아니면 오트밀? 🥚',
    description: '무엇을 고르든 기록하고, 얼마나 든든한지 살펴보세요. 🥣',
  },
  gpt_breakfast_6: {
    title: '계획이 있는 아침이 더 좋습니다',
    description: '첫 한 입부터 마지막까지, 오늘 식사를 그려 보세요. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: '오늘 저녁은 지금 시작됩니다',
    description: '나가기 전에 냉동실에서 꺼내 두세요. 🧊 무엇을 드실 건가요?',
  },
  gpt_breakfast_8: {
    title: '천천히 시작해도 됩니다. 🐢',
    description: '배고플 때 먹고, 먹을 때 기록하세요. 🥣',
  },
  gpt_breakfast_9: {
    title: '배고프시죠! 👋',
    description: '아침부터 기록하고 점심은 그다음에 생각하세요. 🥗',
  },
  gpt_breakfast_10: {
    title: '오늘 단것이 당기나요? 🍦',
    description: '지금 계획에 넣고 마음 편히 즐기세요. 😋',
  },
  gpt_breakfast_11: {
    title: '일어나서 기록하세요! 🌅',
    description: '아침 식사는 몇 분, 기록은 몇 초면 됩니다. ⏰✨',
  },
  gpt_breakfast_12: {
    title: '아침의 마음가짐! 🤙',
    description: '너무 배고파지기 전에 오늘 식사를 정하세요. 🧠',
  },
  gpt_breakfast_13: {
    title: '출발 전에 든든하게! 🚴‍♂️',
    description: '제대로 먹은 아침은 오전 내내 힘이 됩니다. 먼저 기록하세요. 🥚',
  },
  gpt_breakfast_14: {
    title: '색을 더하세요! 🌈',
    description: '베리, 토마토, 시금치는 어떤 아침도 더 좋게 만듭니다. 🍓',
  },
  gpt_breakfast_15: {
    title: '단백질로 시작하세요! 🍳',
    description: '아침에 먹는 계란, 요거트, 콩은 오래 든든합니다. 💪',
  },
  gpt_breakfast_16: {
    title: '바쁜 하루가 기다립니다! 💼',
    description: '하루에 쫓겨 고르지 않도록 지금 점심을 정하세요. 📌',
  },
  gpt_breakfast_17: {
    title: '오후를 미리 준비하세요! 🍫',
    description: '끼니를 거르면 군것질이 당깁니다. 나중에 먹을 간식을 계획하세요. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: '이 작은 비결을 써 보세요! 🪄✨',
    description: '아침은 먹기 전에 기록하세요. 작지만 오래가는 습관이 됩니다. 📝👌',
  },
  gpt_breakfast_19: {
    title: '물이 먼저입니다! 💧🥛',
    description: '물 한 잔, 아침 식사, 그리고 빠른 기록 순서입니다. ✅',
  },
  gpt_breakfast_20: {
    title: '시작한 이유를 기억하세요.',
    description: '오늘 식사를 계획할 때 나만의 이유를 떠올리세요.',
  },
  gpt_track_calories_1: {
    title: '작은 기록이 모여 전체가 보입니다! 🧩',
    description: '한 끼를 기록할 때마다 식습관이 조금씩 더 잘 보입니다. 🔍',
  },
  gpt_track_calories_2: {
    title: '할 수 있습니다! 💪',
    description: '오늘 식사를 기록하면 목표가 하루 더 가까워집니다. 🎯',
  },
  gpt_track_calories_3: {
    title: '한 걸음씩, 한 칼로리씩. 📊',
    description: '체중 목표는 그렇게 이루어집니다. 다음 식사를 기록하세요. 👣',
  },
  gpt_track_calories_4: {
    title: '기록을 놓치셨나요? 🤷',
    description: '기억나는 대로 지금 추가하세요. 빈칸보다 어림짐작이 낫습니다.',
  },
  gpt_track_calories_5: {
    title: '산책하러 나가세요! 🚶‍♀️',
    description: '그리고 기록하세요. 모든 움직임이 하루의 일부입니다. 👟',
  },
  gpt_track_calories_6: {
    title: '기름도 칼로리입니다! 🫒',
    description: '팬에 두른 한 숟갈도 쌓입니다. 식사와 함께 기록하세요. 🥄',
  },
  gpt_track_calories_7: {
    title: '리듬을 지키세요! 🥁',
    description: '먹고 바로 기록하면 나중에 몰아서 할 일이 없습니다. 🎶',
  },
  gpt_track_calories_8: {
    title: '완벽한 날은 필요 없습니다! 🙂',
    description: '푸짐한 저녁 한 끼로 한 주가 무너지지 않습니다. 기록하고 나아가세요.',
  },
  gpt_track_calories_9: {
    title: '바쁜 날을 위한 비결! ⚡️',
    description: '자주 먹는 식사를 저장하고, 탭 한 번으로 다시 기록하세요. ❤️',
  },
  gpt_track_calories_10: {
    title: '얼마나 왔는지 보세요! 🏔️',
    description: '통계를 열고 지금까지 기록한 날을 모두 확인하세요. 📈',
  },
  gpt_track_calories_11: {
    title: '오늘 저녁은 외식인가요? 🍝',
    description: '첫 한 입 전에 접시를 찍고, 맛있게 드세요. 📸',
  },
  gpt_track_calories_12: {
    title: '기록에는 점수가 없습니다. 🤝',
    description: '솔직한 기록이 가장 도움이 됩니다. 쿠키도 적으세요. 🍪',
  },
  gpt_track_calories_13: {
    title: '배고프신가요? 그럼 드세요! 🍽️',
    description: '그저 심심하다면 짧은 산책이 더 낫습니다. 드신 것은 기록하세요.',
  },
  gpt_track_calories_14: {
    title: '계속 달리세요! 🚴‍♂️',
    description: '기록하는 날마다 연속 기록이 늘어납니다. 🔥',
  },
  gpt_track_calories_15: {
    title: '새로운 영감을 찾으세요! 🌈',
    description: '한 번도 요리해 보지 않은 채소로 만들고, 기록하세요. 🥦',
  },
  gpt_track_calories_16: {
    title: '엄격함보다 유연함입니다! 🤸‍♀️',
    description: '좋아하는 음식의 자리를 남겨 두세요. 그래야 지킬 수 있는 계획입니다. 🍕',
  },
  gpt_track_calories_17: {
    title: '음료도 세어 보세요! 🥤',
    description: '주스, 라테, 맥주: 잊기 쉽지만 금방 기록할 수 있습니다. ☕',
  },
  gpt_track_calories_18: {
    title: '무엇이 든든한지 찾아보세요.',
    description: '답은 기록에 있습니다. 지난 며칠을 살펴보세요. 👀',
  },
  gpt_track_calories_19: {
    title: '참을성 있게 나아가세요! ⏳',
    description: '체중은 오르내립니다. 중요한 것은 습관입니다.',
  },
  gpt_track_calories_20: {
    title: '빠진 기록은 없나요? ✅',
    description: '마지막 기록 뒤에 먹은 것을 추가하면 지금까지의 하루가 완성됩니다.',
  },
  features_push_1: {
    title: '식사를 기록할 시간입니다 🍽️',
    description: '지금 먹는 음식을 찍으세요 - 몇 초면 끝납니다.',
  },
  features_push_1_test_has_log: {
    title: '좋은 출발이에요 👌',
    description: '첫 식사가 기록됐어요 — 다음 식사도 자리에 앉으면 기록하세요.',
  },
  features_push_1_test_unfinished_log: {
    title: '거의 다 됐어요 💪',
    description: '식사 기록을 시작하셨네요. 이제 마무리해요.',
  },
  features_push_1_test_not_started_log: {
    title: '준비되면 시작하세요',
    description: '한 끼만 기록해도 플랜이 움직이기 시작해요.',
  },
  features_push_3_test_has_log: {
    title: '습관을 이어가세요',
    description: '어제도 기록하셨어요. 오늘도 아침 식사부터 시작하세요.',
  },
  features_push_3_test_no_logs: {
    title: '새로운 날, 새로운 시작 🌱',
    description: '오늘의 첫 식사를 기록하세요 — 사진 한 장이면 돼요.',
  },
  features_push_2: {
    title: '체중 계획이 준비됐습니다 🎯',
    description: '당신을 위해 만든 계획이 기다립니다 - 지금 확인하세요.',
  },
  features_push_3: {
    title: '오늘도 기록에 남기세요 📝',
    description: '지금까지 먹은 것을 간식까지 모두 기록하세요.',
  },
  features_push_4: {
    title: '단식이 궁금하신가요? 🌙',
    description: '대부분은 자는 동안 지나갑니다 - 탭해서 나에게 맞는지 확인해 보세요.',
  },
  features_push_5: {
    title: '당신의 접시 = 발전 🥗',
    description: '접시에 담긴 것을 기록하세요 - 무엇이 효과적인지 알게 됩니다.',
  },
  features_push_6: {
    title: '똑똑한 식사 💡',
    description: '당신만의 식사 팁이 준비됐습니다 - 탭해서 읽어 보세요.',
  },
  features_push_7: {
    title: '결과를 더 빨리 보세요 📈',
    description: '칼로리를 추적하면 무엇을 바꿀지 일찍 알 수 있습니다.',
  },
  features_push_8: {
    title: '체중계에 올라가세요 ⚖️',
    description: '매일 체중을 입력하면 오르내림이 흐름으로 보입니다.',
  },
  features_push_9: {
    title: '피곤하신가요? ⚡',
    description: '식사 때문일 수도 있습니다 — 기록하고 알아보세요.',
  },
  features_push_10: {
    title: '오늘은 한 걸음이면 됩니다 👣',
    description: '목표를 향해 한 발 내디디세요 - 어떤 걸음인지 계획이 알려줍니다.',
  },
  weekly_weight_push: {
    monday: {
      title: '새로운 한 주, 새로운 체크인 ⚖️',
      description: '오늘 체중을 기록하고 진행 상황을 확인해 보세요.',
    },
    friday: {
      title: '이번 주 진행 상황을 보세요 📊',
      description: '지금 체중을 입력하고 월요일과 비교해 보세요',
    },
  },
  easyTracking_push_1_not_logged: {
    title: '사진 한 장으로 식사 기록',
    description: '접시를 찍으세요 — Dovu가 칼로리를 계산해요',
  },
  easyTracking_push_1_unfinished: {
    title: '거의 다 왔어요 👍',
    description: '사진만 찍으세요 — 계산은 Dovu가 해요',
  },
  easyTracking_push_2_logged_yesterday: {
    title: '오늘도 준비됐나요?',
    description: '아침을 찍고 오늘의 {{caloriesTotal}} kcal 계획을 확인하세요',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: '사진으로 시작하세요 📷',
    description: '아침을 찍으세요 — Dovu가 칼로리를 계산해요',
  },
  easyTracking_push_3_has_log_today: {
    title: '오늘 {{caloriesLeft}} kcal 남았어요',
    description: '점심을 추가하세요 — 사진 한 장이면 충분해요',
  },
  easyTracking_push_3_no_log_today: {
    title: '오늘의 목표: {{caloriesTotal}} kcal',
    description: '점심 사진 한 장으로 시작하면 좋아요',
  },
  easyTracking_push_4_active: {
    title: '계속 이어가요',
    description: '아침을 찍고 오늘의 {{caloriesTotal}} kcal를 확인하세요',
  },
  easyTracking_push_4_lapsed: {
    title: '멈춘 곳에서 다시 시작해요',
    description: '식사를 찍고 오늘의 {{caloriesTotal}} kcal를 확인하세요',
  },
  easyTracking_push_4_never_logged: {
    title: '사진 한 장이면 돼요 📷',
    description: '입력도 검색도 필요 없어요 — Dovu가 칼로리를 계산해요',
  },
  easyTracking_push_5_active: {
    title: '아침 식사, 사진 한 장',
    description: '이제 기록은 몇 초면 돼요 — 찍고 {{caloriesTotal}} kcal를 확인하세요',
  },
  weightLoss_push_1_not_logged: {
    title: '플랜은 한 끼에서 시작돼요',
    description: '한 끼를 기록하고 {{goalWeight}} 목표에 다가가요',
  },
  weightLoss_push_1_unfinished: {
    title: '첫걸음을 절반 내디뎠어요',
    description: '식사 기록을 마치고 플랜을 시작해요',
  },
  weightLoss_push_2_logged_yesterday: {
    title: '하루 더 가까워졌어요',
    description: '오늘 식사를 기록하고 {{goalWeight}}까지 꾸준히 가요',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: '시작하기 좋은 날이에요',
    description: '오늘부터 기록해서 {{goalWeight}}에 도달해요',
  },
  weightLoss_push_3_has_log_today: {
    title: '잘 가고 있어요',
    description: '점심을 기록하고 {{goalWeight}}에 더 다가가요',
  },
  weightLoss_push_3_no_log_today: {
    title: '{{goalWeight}} 목표, 흐름을 유지해요',
    description: '점심을 기록하고 오늘 하루를 확인해요',
  },
  weightLoss_push_4_active: {
    title: '노력이 쌓이고 있어요',
    description: '오늘도 기록하고 {{goalWeight}} 목표를 지켜요',
  },
  weightLoss_push_4_lapsed: {
    title: '놓친 하루는 그냥 하루예요',
    description: '식사를 기록하고 {{goalWeight}} 목표로 돌아와요',
  },
  weightLoss_push_4_never_logged: {
    title: '한 끼면 시작할 수 있어요',
    description: '기록하고 {{goalWeight}} 목표를 향해 첫걸음을 내디뎌요',
  },
  weightLoss_push_5_active: {
    title: '습관이 자리 잡고 있어요',
    description: '{{goalWeight}}까지 기록을 이어가요',
  },
  insights_push_1_not_logged: {
    title: '한 끼면 첫 인사이트를 만나요',
    description: '기록하면 Dovu가 식습관을 배우기 시작해요',
  },
  insights_push_1_unfinished: {
    title: '첫 인사이트가 가까워요',
    description: '기록을 마치면 Dovu가 패턴을 찾을 수 있어요',
  },
  insights_push_2_logged_yesterday: {
    title: '패턴이 보이기 시작해요',
    description: '오늘 식사도 기록하고 더 확인하세요',
  },
  insights_push_2_not_logged_yesterday: {
    title: '인사이트가 기다리고 있어요',
    description: '아침을 기록하면 Dovu가 분석을 시작해요',
  },
  insights_push_3_has_log_today: {
    title: '오늘 {{caloriesLeft}} kcal 남았어요',
    description: '점심을 기록하고 오늘을 완성하세요',
  },
  insights_push_3_no_log_today: {
    title: '오늘은 아직 빈 페이지예요',
    description: '점심을 기록하면 Dovu가 배울 수 있어요',
  },
  insights_push_4_active: {
    title: '이틀치 데이터가 쌓였어요',
    description: '오늘도 기록하면 패턴이 더 뚜렷해져요',
  },
  insights_push_4_lapsed: {
    title: '인사이트가 잠시 멈췄어요',
    description: '식사를 기록하고 다시 이어가요',
  },
  insights_push_4_never_logged: {
    title: '진짜 식습관이 궁금한가요?',
    description: '한 끼만 기록하면 Dovu가 알려드리기 시작해요',
  },
  insights_push_5_active: {
    title: '3일 패턴이 준비됐어요',
    description: 'Dovu가 식사에서 무엇을 찾았는지 확인하세요',
  },
};
