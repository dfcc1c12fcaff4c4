export const homeTexts = {
  main: {
    calorieSummary: {
      goal: '목표: {{value}}',
      left: '남음',
      overBy: '초과',
      eaten: '섭취',
    },
    goalTooltip: {
      title: '오늘은 목표가 더 높아요!',
      more: '자세히 보기',
    },
    loggedFood: '기록한 음식',
    deleteAlert: {
      title: '식사를 삭제할까요?',
      description: '이 식사를 삭제하면 되돌릴 수 없습니다.',
    },
    health: {
      connectToAppleHealth: 'Apple 건강에 연결',
      connectToHealthConnect: 'Health Connect에 연결',
      connect: '연결',
    },
  },
  dailyLog: {
    looksLike: '아직 비어 있어요',
    tapPlus: '+를 탭해 오늘의 첫 식사를 추가하세요',
    logged: '기록됨: {{count}}',
    loggedFoods: '기록한 음식',
    trackAgain: '다시 기록',
    hurryUp: '맛있는 음식을 기록해서 채워 보세요!',
    timepicker: {
      title: '식사 시간을 선택해 주세요',
      description: '하루 기록의 알맞은 자리에 들어가요',
    },
  },
  goalModal: {
    title: '하루 목표는 이렇게 계산해요',
    subtitle:
      '하루 목표는 고정되어 있지 않아요. 기본 필요량, 계획한 치트밀, 활동량에 따라 조정돼요',
    labelBaseGoal: '기본 목표',
    labelCheatMeal: '치트밀',
    labelBurnedCalories: '소모 칼로리',
    totalLabel: '합계',
    totalValue: '{{value}} kcal',
    gotIt: '알겠어요',
  },
  tabs: {
    home: '홈',
    fasting: '단식',
    weight: '체중',
    wellness: '웰니스',
    statistics: '통계',
    profile: '프로필',
  },
  cheatMeal: '치트밀',
  wellness: {
    todayHealth: '오늘의 건강',
    sync: {
      title: 'Apple 건강과 동기화',
      titleAndroid: 'Health Connect와 동기화',
      connectAppleHealth:
        'Apple 건강을 연결하면 활동, 걸음 수, 소모 칼로리가 자동으로 기록돼요. 더 정확한 데이터로 식단을 잘 관리하고 목표에 더 빨리 도달할 수 있어요',
      connectHealthConnect:
        'Health Connect를 연결하면 활동, 걸음 수, 소모 칼로리가 자동으로 기록돼요. 더 정확한 데이터로 식단을 잘 관리하고 목표에 더 빨리 도달할 수 있어요',
      button: '허용하고 연결하기',
    },
    waterIntake: {
      title: '물 섭취량',
      water: '물',
      yourDailyGoal: '하루 목표',
      weSetAnIdealDaily:
        '대부분의 성인에게 알맞은 하루 양이에요. 의사가 정해 준 제한량이 있다면 그 양을 지켜 주세요',
      todayTotal: '오늘 합계: {{value}}',
      selectedDateTotal: '{{date}} 합계: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: '물 추가',
        description: '마신 양을 선택해 주세요',
      },
      waterEntrySaved: '물 섭취량이 저장되었습니다',
    },
  },
  steps: '걸음 수',
  goalSteps: '목표: {{value}}걸음',
  activity: '활동',
  caloriesBurned: '소모한 칼로리',
  syncWithAppleHealthTileDescription:
    'Apple 건강과 동기화하면 활동, 걸음 수, 소모 칼로리가 자동으로 기록돼요',
  syncWithHealthConnectTileDescription:
    'Health Connect와 동기화하면 활동, 걸음 수, 소모 칼로리가 자동으로 기록돼요',
  stepTrackerModal: {
    title: '걸음 수 추적기',
    dailyGoal: '하루 목표',
    description: '대부분의 성인에게 알맞은 하루 목표예요. 더 적게 걸어도 도움이 돼요',
    button: '알겠어요',
  },
  addActivity: {
    title: '활동 추적기',
    description: '<bold>운동 종류</bold>와 <bold>시간</bold>을 적어 주세요',
    inputPlaceholder: '예: 자전거 45분',
    addActivity: '활동 추가',
    orSelectFromTheList: '또는 목록에서 선택',
    gptProgress: '운동 강도와 칼로리 계산 중...',
    gptErrorTitle: '앗! 분석하지 못했어요',
    gptErrorDescription: '활동 설명이 정확하지 않거나 인터넷 연결이 약하거나 끊겼을 수 있어요.',
    activitySaved: '활동이 저장되었습니다',
  },
  physicalActivityDurationModal: {
    description: '이 활동을 얼마나 했는지 선택해 주세요',
    hrs: '시간',
    min: '분',
  },
  activityHistory: {
    title: '활동 기록',
    totalBurnedToday: '오늘 총 소모: {{value}} kcal',
    totalBurnedOnDate: '{{date}} 총 소모: {{value}} kcal',
    today: '오늘',
    steps: '걸음 수',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: '걷기',
    running: '달리기',
    cycling: '자전거 타기',
    elliptical: '일립티컬',
    traditionalStrengthTraining: '웨이트 트레이닝',
    swimming: '수영',
    stairStepper: '스텝퍼',
    highIntensityIntervalTraining: '고강도 인터벌 트레이닝(HIIT)',
    jumpRope: '줄넘기',
    yoga: '요가',
    functionalStrengthTraining: '기능성 근력 운동',
    mixedCardio: '복합 유산소 운동',
    coreTraining: '코어 운동',
    indoorRowing: '실내 로잉',
    hiking: '등산',
    pilates: '필라테스',
    dance: '댄스',
  },
  appleHealthPermissionsAlert: {
    title: 'Apple 건강 권한',
    description:
      'Apple 건강 권한을 변경하려면 설정 > 앱 > 건강 > 데이터 접근 및 기기 > Dovu로 이동해 주세요',
    openSettings: '설정 열기',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connect 권한',
    description:
      '권한을 변경하려면 Health Connect 앱 > 앱 권한 > 앱 선택 > 모두 허용으로 이동해 주세요',
    openSettings: 'Health Connect 열기',
  },
  healthConnectNotInstalledAlert: {
    title: 'Health Connect가 필요해요',
    description:
      '건강 데이터를 동기화하려면 Google Health Connect 앱을 설치해야 해요. 앱 사이에서 건강 데이터를 안전하게 공유하는 Google 공식 앱이에요.',
  },
  photoWeightExampleModal: {
    title: '시작하기 전에',
    description:
      '변화를 제대로 보려면 거울 앞에서, 또는 다른 사람의 도움을 받아 상반신이나 전신 사진을 꾸준히 찍어 주세요',
    goodExample: '좋은 사진 예시',
    gotIt: '알겠어요',
    badExample: '나쁜 사진 예시',
  },
  goalEqual: '목표 = {{value}}',
  burnedKcal: '소모됨: {{kcal}} kcal',
  cheatMealGoal: '치트밀 데이! 오늘은 목표가 더 높아요!',
  activeCaloriesModal: {
    trackActivity: '활동 기록',
    title: '활동 칼로리',
    includeTheBurned:
      '활동을 기록하면 소모한 칼로리를 볼 수 있어요. 그만큼 더 먹고 싶다면 하루 한도에 더해 보세요.',
    thisAmountWill: '이만큼 하루 칼로리 한도에 더해져요',
    toRefuelToday:
      '오늘 {{kcal}} kcal를 소모했어요. 그만큼 더 드실 수 있도록 하루 칼로리 한도에 더했어요',
    addThemToYour: '오늘 {{kcal}} kcal를 소모했어요. 하루 목표에 더하면 그만큼 더 드실 수 있어요',
    addBurnedCalories: '소모 칼로리 더하기',
    base: '기본',
    totalGoal: '총 목표',
    burned: '소모됨',
    awesome: '좋아요',
  },
};
