import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: '식단 플랜',
    title: '플랜이 준비됐어요!',
    startPlan: '플랜 시작',
    regenerate: '플랜 다시 만들기',
    regenerationsLeft: '({{count}}회 남음)',
    nextPlanNotice: '다음 플랜은 {{date}}에 준비돼요',
    forecast: {
      loss: '이번 주 예상 감량 ≈ {{value}} {{unit}}',
      gain: '이번 주 예상 증량 ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: '아침',
      lunch: '점심',
      dinner: '저녁',
      snack: '간식',
    },
    kcalTime: '{{kcal}} kcal • {{min}}분',
    swap: '다른 메뉴로 바꾸기',
    caloriesAndMacros: '칼로리와 매크로',
    ingredients: '재료',
    instructions: '만드는 법',
    prepTime: '준비 시간: {{count}}분',
    toTaste: '적당량',
    banner: {
      title: '식단 플랜',
      promoTitle: '나만의 식단 플랜이 준비됐어요!',
      getPlan: '플랜 받기',
      open: '식단 플랜 열기',
      dayComplete: '하루 완료',
      dayCompleteDescription: '오늘 식사를 모두 마쳤어요',
    },
    push: {
      breakfast: '좋은 아침이에요! 오늘 아침: {{name}}',
      lunch: '점심시간이에요! 오늘: {{name}}. 기록도 잊지 마세요 🍽️',
      dinner: '저녁 메뉴: {{name}}. 오늘 하루는 어떠셨나요?',
      comeBack: '식단 플랜이 기다리고 있어요',
      planEnding: '새 플랜이 준비됐어요! 이번 주 식단을 확인해 보세요',
    },
  },
  yoga: {
    slimmingYoga: '다이어트 요가',
    warmUpsAndBreathing: '준비 운동과 호흡',
    couplesForYou: '추천 요가 코스',
    min: '{{value}}분',
    minBurnKcal: '{{time}}분 • {{kcalValue}} kcal 소모',
    expectedResult: '기대 효과',
    startTraining: '운동 시작',
    exerciseList: '동작 목록',
    fullScreen: '전체 화면으로 보면 더 편해요',
    gotIt: '알겠어요',
    alert: {
      title: '운동을 끝낼까요?',
      description: '정말 이 코스를 끝내시겠어요?',
      no: '아니요, 돌아갈게요',
      yes: '예, 끝낼게요',
    },
    warmUp: {
      title: '준비 운동',
      subtitle: '몸을 풀어주는 동작 모음',
      description:
        '온몸을 부드럽게 깨우는 시작이에요. 천천히 늘이고 굽히는 동작이 근육을 깨우고 림프 순환과 신진대사를 도와요. 아침에, 또는 긴 운동을 하기 전에 해보세요.',
      results: {
        1: '근육을 따뜻하게 풀어줘요.',
        2: '림프 순환을 활발하게 해요.',
      },
    },
    uddiyanaBandha: {
      title: '우디야나 반다',
      subtitle: '배를 끌어당기는 호흡법',
      description:
        '하타 요가의 전통 호흡법이에요. 숨을 끝까지 내쉰 뒤 멈추고, 배를 갈비뼈 아래로 깊이 끌어올려요. 공복에 하고, 숨이 차면 멈추세요. 임신 중이거나 고혈압, 심장 질환, 궤양, 녹내장, 탈장이 있다면 하지 마세요.',
      results: {
        1: '복부 장기를 마사지해요.',
        2: '복부의 혈액 순환을 도와요.',
        3: '복벽을 탄탄하게 해요.',
      },
    },
    agilityAndLightness: {
      title: '민첩함과 가벼움',
      subtitle: '온몸의 근육 강화와 정화',
      description:
        '척추를 모든 방향으로 움직이는 흐르는 동작이에요. 등, 어깨, 엉덩이를 강화하고 림프 순환을 도와 몸이 한결 가벼워져요. 고르게 숨 쉬며 동작을 자연스럽게 이어가세요.',
      results: {
        1: '척추의 움직임이 좋아져요.',
        2: '코어, 등, 어깨, 엉덩이 근육을 강화해요.',
      },
    },
    strengthAndFlexibility: {
      title: '근력과 유연성',
      subtitle: '근육을 강하고 단단하게',
      description:
        '자세를 오래 유지해 힘을 기르고, 사이사이 스트레칭으로 유연함을 지켜요. 도구 없이 코어, 등, 다리를 단련할 수 있어요. 힘들 땐 언제든 쉬운 자세로 바꾸세요.',
      results: {
        1: '코어 근육을 강화해요.',
        2: '척추가 더 유연해져요.',
        3: '온몸의 근육이 좋아져요.',
      },
    },
    toneAndBalance: {
      title: '탄력과 균형',
      subtitle: '협응력과 근육 탄력 향상',
      description:
        '차분함과 흔들리지 않는 시선이 필요한 선 자세들이에요. 발, 다리, 배의 작은 근육들이 함께 움직이는 법을 익히고 온몸에 탄력이 생겨요. 흔들리는 것도 연습의 일부예요.',
      results: {
        1: '균형 감각과 협응력을 키워요.',
        2: '온몸의 근육 탄력이 좋아져요.',
        3: '배와 등 근육을 강화해요.',
      },
    },
    balanceAndEndurance: {
      title: '균형과 지구력',
      subtitle: '근력 강화와 지구력 향상',
      description:
        '가장 힘든 코스예요. 한 발 균형 자세와 런지가 거의 쉬지 않고 이어져 지구력을 기르고, 고관절을 열고, 신진대사를 높여요. 숨을 천천히 쉬면 몸도 따라와요.',
      results: {
        1: '지구력을 높여요.',
        2: '협응력과 균형 감각이 좋아져요.',
        3: '몸의 탄력을 키워요.',
        4: '고관절의 움직임이 좋아져요.',
      },
    },
  },
  statistics: {
    title: '통계',
    daysOfTracking: '칼로리를 기록한 날',
    daysWithGoal: '목표를 달성한 날',
    currentStreak: '현재 연속 기록',
    longestStreak: '최장 연속 기록',
    dailyCalorieIntake: '하루 칼로리 섭취량',
    kcal: '(kcal)',
    activityCaloriesBurned: '활동으로 소모한 칼로리',
    dailyWaterIntake: '하루 물 섭취량',
    waterGoal: '물 목표',
    trackWater: '물 기록',
    trackYourFirstWater: '첫 물 한 잔을 기록하면 진행 상황을 볼 수 있어요',
    trackActivity: '활동 기록',
    trackActivityDescription: '첫 활동을 기록하면 진행 상황을 볼 수 있어요',
    streaks: {
      title: '연속 기록',
      modal: {
        title1: '연속 기록이란?',
        title2: '연속 기록은 왜 중요한가요?',
        title3: '연속 기록은 어떻게 쌓이나요?',
        description1:
          '연속 기록은 식사를 며칠 연속으로 기록했는지 보여줘요. 0에서 시작해 음식을 기록한 날마다 하루씩 늘어나요.',
        description2:
          '연속 기록은 습관을 지키는 데 도움이 돼요. 시간이 지나면 기록이 자연스러운 일상이 돼요.',
        description3_1: '첫 식사를 기록하면 연속 기록이 시작돼요.',
        description3_2: '사진 한 장이면 충분해요. 식사를 찍기만 하면 돼요.',
        description3_3: '기록한 날마다 하루씩 늘어나요. 하루를 놓치면 0으로 돌아가요.',
        description3_4: '깜빡한 날이 있나요? 나중에 채워 넣으면 연속 기록이 이어져요.',
      },
    },
  },
  streak: {
    title: '일 연속 기록',
    titleForOneDay: '일 연속 기록',
    description: '멋져요! 하루하루가 목표로 이어져요!',
    descriptionForZero: '그래도 좋은 시작이에요!',
    takeALook: '보러 가기',
    yourReward: '나의 보상',
    rewardSkin: '7일 연속 기록 토끼 스킨',
    gotIt: '알겠어요',
  },
  newYearChallenge: {
    dayOneLoggingBadge: '첫날 기록 배지',
    sevenDayStreakBadge: '7일 연속 기록 배지',
    lastBadge: '최근 배지',
    specialBadge: '특별 배지',
    infoDescription: '7일 연속으로 식사를 기록하고 특별 배지를 받아 보세요!',
    newBadgeEarned: '새 배지를 받았어요',
    oneDayDescription:
      '훌륭해요! 첫날 기록 배지를 받았어요. 7일 연속으로 기록하면 다음 특별 배지를 받을 수 있어요!',
    completedDescription:
      '멋져요! 7일 연속 기록 배지를 받았어요. 성과를 공유하고 습관을 이어가세요!',
    oneDayModalDescription: 'Dovu에 첫 식사를 기록해서 받은 배지예요',
    sevenDayModalDescription: '7일 연속으로 기록해서 받은 배지예요',
  },
  nutritionGoals: '영양 목표',
  foodPreferences: {
    title: '음식 선호',
    eatingStyle: {
      title: '식사 스타일',
      whatsYourEatingStyle: '어떤 식사 스타일인가요?',
      Everything: '모두 먹어요',
      Pescatarian: '페스코 채식',
      Vegetarian: '채식',
      Vegan: '비건',
    },
    allergies: {
      title: '알레르기 및 불내증',
      anyAllergies: '알레르기나 불내증이 있나요?',
      selectAllThatApply: '해당하는 항목을 모두 선택해 주세요',
      Lactose: '유당',
      Gluten: '글루텐',
      Nuts: '견과류·땅콩',
      none: '없음',
    },
  },
  nutritionGoalsModal: {
    title: '매크로 영양소',
    total: '합계',
    mustEqual100: '합이 100%여야 해요',
    calorieGoal: '칼로리 목표',
    updatedCalorieGoal: '새 칼로리 목표',
    defaultGoal: '기본 목표: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: '저장',
  },
  notifications: {
    title: '알림',
  },
  minKcal: '{{min}}분 • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: '새 버전이 나왔어요',
      description: '더 편하게 쓰실 수 있도록 개선 사항과 새로운 기능을 추가했어요',
    },
    hard: {
      title: '앱을 업데이트해 주세요',
      description: '보안과 성능 개선을 위해 최신 버전이 필요해요',
    },
    buttonTitle: '지금 업데이트',
  },
  socialPromise: {
    promiseYourself: '나와의 약속',
    pledge: '목표 체중에 도달할 때까지 칼로리를 기록하며 꾸준히 이어갈 것을 약속합니다',
    holdToConfirm: '길게 눌러 확인',
  },
};
