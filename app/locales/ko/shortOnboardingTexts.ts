export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: '칼로리와 매크로 추적.\n쉽게 시작하세요.',
    },
    getStarted: '시작하기',
    gender: {
      title: '성별이 어떻게 되시나요?',
      description:
        '생물학적 성별에 따른 신진대사, 근육량, 호르몬의 차이를 반영해 결과를 맞춤화하는 데 도움이 돼요',
    },
    height: {
      title: '키가 어떻게 되시나요?',
    },
    weight: {
      title: '현재 체중이 어떻게 되시나요?',
    },
    targetWeight: {
      title: '목표 체중이 어떻게 되시나요?',
    },
    bmr: {
      title: '예상 기초대사량',
      description:
        'BMR은 가만히 쉴 때 몸이 기능을 유지하는 데만 필요한 칼로리입니다. 움직임과 운동으로 쓰는 칼로리는 여기에 더해집니다.',
    },
    activityLevel: {
      title: '활동량은 어느 정도인가요?',
      description: '일, 취미, 일상적인 움직임처럼 운동을 제외한 하루 활동량을 선택해 주세요',
      sedentary: {
        title: '비활동적',
        description: '보통 하루 5,000걸음 미만',
      },
      moderately: {
        title: '적당히 활동적',
        description: '보통 하루 5,000–15,000걸음',
      },
      veryActive: {
        title: '매우 활동적',
        description: '보통 하루 15,000걸음 초과',
      },
    },
    stepGoal: {
      title: '하루 걸음 수 목표를 정해 주세요',
      description: '활동적으로 지내며 건강을 지키려면 하루 10,000걸음 정도를 추천해요',
      unit: '걸음 수',
    },
    exercise: {
      title: '운동은 얼마나 자주 하시나요?',
      description: '매주 스포츠, 유산소, 근력 운동을 몇 번 할 계획인지 선택해 주세요',
      sessionsAWeek: {
        zero: '주 0회',
        oneToThree: '주 1~3회',
        fourToSix: '주 4~6회',
        sevenPlus: '주 7회 이상',
      },
    },
    training: {
      title: '운동을 하고 있거나 시작할 계획인가요?',
      description: '부담 갖지 마세요 — 칼로리와 활동 목표를 맞추는 데 사용돼요',
      relaxedActivity: '없음 또는 가벼운 활동',
      lifting: '근력 운동',
      cardio: '유산소 또는 취미 스포츠',
      cardioAndLifting: '유산소 + 근력 운동',
    },
    amr: {
      title: '예상 하루 총 에너지 소비량',
      description:
        'TDEE는 움직임과 운동을 포함해 하루 동안 소모하는 칼로리입니다. 현재 체중을 유지하는 데 필요한 양이에요.',
    },
    workouts: {
      title: '운동으로 쓴 칼로리를 하루 목표에 포함할까요?',
      include: {
        title: '네, 운동 칼로리를 포함할게요',
        description: '운동으로 소모한 칼로리에 따라 하루 목표가 조정돼요',
      },
      keepSeparate: {
        title: '아니요, 따로 볼게요',
        description:
          '하루 목표는 예상 활동량을 기준으로 고정돼요. 소모한 칼로리는 그대로 기록돼요.',
      },
    },
    diet: {
      title: '어떤 식단을 하고 계신가요?',
      balanced: {
        title: '균형식',
        description: '탄수화물·단백질·지방을 고르게',
      },
      lowCarb: {
        title: '저탄수화물',
        description: '단백질·지방 위주, 탄수화물 제한',
      },
      keto: {
        title: '키토',
        description: '탄수화물은 아주 적게, 지방은 많이',
      },
      highProtein: {
        title: '고단백',
        description: '근육을 만들고 지키는 넉넉한 단백질',
      },
      lowFat: {
        title: '저지방',
        description: '지방은 적게, 식사는 가볍게',
      },
      vegetarian: {
        title: '채식',
        description: '고기와 생선을 뺀 식물성 위주 식단',
      },
    },
    recommended: '추천',
    mealRouting: {
      title: '하루의 첫 끼와 마지막 끼는 보통 언제 드시나요?',
    },
    speed: {
      recommendation: '추천 속도는 성인을 위한 공중보건 지침을 따라요.',
    },
    magic: {
      progress: {
        analyzingInformation: '정보를 분석하는 중...',
        creatingPersonalizedPlan: '맞춤 플랜을 만드는 중...',
        allSet: '다 됐어요',
        planReady: '플랜이 준비됐어요!',
      },
      title: '맞춤 프로그램을 만들고 있어요',
      customizingHealthPlan: '건강 플랜 맞추는 중',
      applyingBmrFormula: '기초대사량(BMR) 계산 중',
      estimatingYourMetabolicAge: '대사 나이 추정 중',
      finalizingResults: '결과 마무리 중',
    },
  },
};
