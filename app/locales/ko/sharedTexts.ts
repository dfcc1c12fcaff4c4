import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: '추가',
  skip: '건너뛰기',
  later: '나중에',
  height: '키',
  nutrition: '영양',
  yearsOld: '{{value}}세',
  goalEqual: '목표 = {{value}}',
  burnedKcal: '소모됨: {{kcal}} kcal',
  cheatMealGoal: '치트밀 데이! 오늘은 목표가 더 높아요!',
  lowHealthScore: '건강 점수 낮음',
  mediumHealthScore: '건강 점수 보통',
  highHealthScore: '건강 점수 높음',
  whatsNew: '새로운 기능',
  updateDetails: '세부정보 수정',
  updateDetailsDescription: '결과를 더 정확하게 만들까요? “세부정보 수정”을 탭해서 알려주세요!',
  viewMoreDetails: '세부정보 더 보기',
  locked: '잠김',
  catReview: '앱 리뷰 남겨주실래요? 야옹~',
  tryNewLook: '새로운 모습을 만나보세요!',
  customizeYourTracking: '나만의 기록 꾸미기',
  customizeYourTrackingFirstDescription:
    '오리에게 새 친구가 생겼어요! 비버, 카피바라, 판다, 고양이, 외계인에게 인사해 보세요.',
  customizeYourTrackingDescriptionSecond2:
    '“발바닥” 버튼을 탭해서 마음에 드는 모습을 골라 보세요. 함께 시작해요!',
  settings: {
    fastingReminders: '단식 리마인더',
    macrosView: {
      title: '매크로 보기',
      description: '마스코트를 탭하면 매크로 구성을 볼 수 있어요',
    },
  },
  deleteAccount: {
    description: '사진과 계정도 함께 삭제됩니다.',
  },
  onboarding: {
    goalAndFocus: '목표와 초점',
    bodyData: '신체 정보',
    lifestyle: '생활 습관',
    eatingHabits: '식습관',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: '혼자서',
        withDovuDesc: 'Dovu와 함께',
      },
      habit: {
        gotIt: '알겠어요!',
      },
      clock: {
        gotIt: '알겠어요!',
      },
      weekdays: {
        weekendCalorieGoals: '주말 칼로리 목표',
      },
      camera: {
        note: '접시 전체가 화면에 들어오게 해주세요',
      },
      logFirstMeal: {
        title: '목표를 향해 출발하세요!\n<green>첫 식사를 기록하세요!</green>',
        description: '다음에 먹을 음식을 사진으로 찍어 주세요. 계산은 Dovu가 할게요.',
        addFirstMeal: '첫 식사 추가',
      },
      magicPhotoWaiting: {
        title: '잠시만 기다려 주세요',
        settingThingsInMotion: '시작하는 중',
        adjustingThePlan: '플랜 조정 중',
        gettingDovuReadyForYou: 'Dovu 준비 중',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: '테스트',
    },
  },
  shortOnboarding: {
    magic: {
      title: '맞춤 프로그램을 만들고 있어요',
      customizingHealthPlan: '건강 플랜 맞추는 중',
      applyingBmrFormula: '기초대사량(BMR) 계산 중',
      estimatingYourMetabolicAge: '대사 나이 추정 중',
      finalizingResults: '결과 마무리 중',
    },
  },
  errorBanner: {
    title: '앗! 스캔하지 못했어요',
    description: '사진이 흐리거나 어둡거나, 연결이 약하거나, 사진에 음식이 없을 수 있어요.',
    altDescription: '바코드를 읽기 어렵거나, 연결이 약하거나, 아직 등록되지 않은 제품일 수 있어요.',
    retry: '다시 시도',
    close: '닫기',
    support: '지원팀 문의',
  },
  screenError: {
    title: '이 화면을 표시할 수 없어요',
    description: '기록한 내용은 안전해요. 화면을 다시 열거나 다른 화면으로 이동해 주세요.',
    reopen: '다시 열기',
  },
  productCancelAlert: {
    title: '기록하지 않고 나갈까요?',
    description: '이 음식은 아직 오늘 기록에 추가되지 않았어요.',
    discard: '버리기',
    keep: '계속 보기',
  },
  productConfirmAlert: {
    title: '먹은 건 먹은 거예요!',
    description: '이 음식을 오늘 기록에 추가할까요?',
    yes: '예, 기록할게요',
    no: '나중에요',
    dontShowAgain: '다시 보지 않기',
  },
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
  cameraTutorial: {
    title: '선명하게 찍어 주세요',
    description: '밝은 곳에서 휴대폰을 접시 위로 들고, 음식이 모두 화면에 들어오게 해주세요',
  },
  describeFood: '음식 설명하기',
  describeFoodDescription: '양, 크기, 재료 같은 세부정보를 적어 주세요',
  scan: '스캔',
  dailyLog: {
    logged: '기록됨: {{count}}',
    loggedFoods: '기록한 음식',
    trackAgain: '다시 기록',
    hurryUp: '맛있는 음식을 기록해서 채워 보세요!',
    timepicker: {
      title: '식사 시간을 선택해 주세요',
      description: '하루 기록의 알맞은 자리에 들어가요',
    },
  },
  fixScreen: {
    buttonText: '업데이트',
  },
  nutritionGoalsModal: {
    currentKcal: '현재: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: '통계',
    profile: '프로필',
  },
  statistics: {
    yourStatsWillShow: '통계가 여기에 표시돼요',
    trackYourFirstFood: '첫 음식을 기록하면 진행 상황을 볼 수 있어요',
  },
  wellness: {
    sync: {
      button: '허용하고 연결하기',
    },
  },
  streak: {
    notifications: {
      title: '챌린지 {{dayNumber}}일째예요!',
      body: '오늘 식사를 기록하고 연속 기록을 이어가세요',
    },
  },
  newYearChallenge: {
    day7Badge: '7일 연속 기록 배지',
  },
  mealEdit: {
    continue: '계속하기',
    done: '완료',
  },
  mealPlan: {
    activeTitle: '나의 식단 플랜',
    logMeal: '{{name}} 기록하기',
  },
  photoWeightExampleModal: {
    badExample: '나쁜 사진 예시',
  },
};
