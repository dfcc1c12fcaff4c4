export const fastingTexts = {
  fasting: {
    title: '단식',
    plan: '{{value}} 플랜',
    yourFasts: '내 단식',
    hereWillBeYourFastingHistory: '단식 기록이 여기에 표시돼요',
    startFast: '단식 시작',
    endFast: '단식 종료',
    youFastEndsIn: '단식 종료까지',
    extraFastingTime: '추가 단식 시간',
    youFastedFor: '단식한 시간',
    untilNextFasting: '다음 단식까지',
    sinceLastFasting: '지난 단식 이후',
    timeToFast: '단식할 시간',
    fastingUntil: '{{fastingHours}}시간 단식, {{fastingUntil}}까지',
    fastingEnded: '{{fastingHours}}시간 단식, {{fastingUntil}}에 종료',
    eatingUntil: '{{eatingHours}}시간 식사, {{eatingUntil}}까지',
    eatingEnded: '{{eatingHours}}시간 식사, {{eatingUntil}}에 종료',
    beforeYourBodySwitchesToFatBurning: '지방 연소로 전환되기까지 약 {{hours}}시간',
    yourBodySwitchesToFatBurning: '몸이 지방 연소로 전환되고 있어요',
    fatBurningHours: '약 {{hours}}시간째 지방 연소 중',
    enjoyYourMealsAndStart: '맛있게 드시고, 준비되면 단식을 시작하세요',
    startFastWhenYouReady: '준비되면 단식을 시작하세요',
    nowEat: '🍎 식사!',
    nowFast: '🔥 단식!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>알림을 켜고</bold> 단식 목표를 달성해 보세요',
    fastingPlans: '단식 플랜',
    modals: {
      intro: {
        title: '단식은 저녁에 시작하는 게 가장 좋아요',
        gotIt: '알겠어요',
        description:
          '주요 식사 한 끼만 거르고 나머지는 밤에 맡기세요. 단식의 가장 긴 시간은 자는 동안 지나가요.',
      },
      fastingStartTime: {
        title: '마지막 식사를 마치면 단식이 시작돼요',
        todayAt: '오늘 {{at}}',
        anotherTime: '다른 시간',
      },
      lastEating: {
        title: '마지막으로 먹은 건 언제인가요?',
        description: '다음 단식의 시작 시간이 돼요',
      },
      fastingEnd: {
        title: '단식은 언제 끝났나요?',
        description: '식사 시간의 시작 시간이 돼요',
        recordFast: '단식 기록',
      },
      fastingLessGoal: {
        description: '아직 목표 시간을 채우지 못했어요.',
      },
      fastingLess9: {
        description: '식사 간격이 9시간보다 짧으면 단식으로 보지 않아, 기록에 남지 않아요.',
        cancelThisFast: '이 단식 삭제',
      },
      longFasting: {
        title: '단식 시간이 아주 길어요',
        description:
          '정말 {{hours}}시간 동안 단식하셨나요? 이렇게 긴 단식에는 의사의 관리가 필요해요.',
        yes: '예',
      },
    },
    endThisFast: '이 단식을 끝낼까요?',
    continueFast: '단식 계속하기',
    changeEndTime: '종료 시간 변경',
    totalFastingTime: '총 단식 시간',
    hrsMin: '<mono>{{hrs}}</mono>시간 <mono>{{min}}</mono>분',
    fatBurnDuration: '마지막 약 {{hours}}<mono>{{minutes}}</mono>분은 🔥 지방 연소',
    hrs: '<mono>{{hours}}</mono>시간 ',
    goalNotReached: '간헐적 단식 목표에 도달하지 못했어요',
    great: '훌륭해요!',
    alert: {
      title: '음식을 기록할까요?',
      description: '지금은 간헐적 단식 시간이에요',
    },
    notifications: {
      fasting: {
        completeTitle: '단식 시간이 끝났어요💯',
        completeDescription: '이제 마음껏 식사를 즐기세요',
      },
      eating: {
        completeTitle: '단식할 시간이에요🔥',
        completeDescription: '단식을 시작하고 원하는 결과에 다가가세요',
      },
    },
    onboarding: {
      title: '간헐적 단식',
      pages: {
        about: {
          title: '단식은 무엇을 먹느냐가 아니라 언제 먹느냐예요',
          include: '수면 시간',
          sleepTime: '포함',
          fastingPeriod: '단식 시간',
          avoidConsuming: '칼로리 섭취 안 하기',
          eatingPeriod: '식사 시간',
          enjoyMeals: '식사 즐기기',
          supportedBy: '<bold>16,473</bold>명의 전문가가 지지해요',
          description: '간헐적 단식은 단식하는 시간과 먹는 시간을 규칙적으로 반복하는 식사법이에요',
          weOffer: '여기 담긴 내용은 과학에 근거하고, 당신에게 맞춰져 있어요',
        },
        stages: {
          title: '단식의 단계',
          description: '단식하는 동안 몸은 여러 단계를 거쳐요',
          '11ofFasting': '단식 11–12시간',
          transition: '단식 모드로 전환',
          '12ofFasting': '단식 12시간 이상',
          deepFasting: '깊은 단식과 케토시스',
          whenTheBody: '마지막 식사에서 얻은 포도당을 다 쓰면, 몸은 저장된 지방을 쓰기 시작해요',
          theBodyEnters:
            '몸이 서서히 지방을 케톤체로 바꿔 에너지로 쓰기 시작해요. 완전한 케토시스까지는 하루 넘게 걸릴 때가 많아요.',
          rememberThat:
            '각 단계는 사람에 따라 더 빨리 또는 더 늦게 올 수 있어요. 18세 미만이거나, 임신 중이거나, 수유 중이거나, 섭식장애를 겪은 적이 있다면 단식하지 마세요. 당뇨병이 있거나 약을 드신다면 먼저 의사와 상의하세요.',
        },
        plans: {
          title: '단식 플랜을 선택해 주세요',
          descriptionTwo: '단식의 규칙은 내가 정해요. 나에게 가장 잘 맞는 것을 고르세요',
          recommended: '추천',
          sixteenEight:
            '가장 인기 있고 균형 잡힌 단식 플랜이에요. 16시간 단식하고 8시간 동안 식사해요. 부담 없이 익숙해질 수 있는 리듬이에요',
          fourteenTen: '14시간 단식으로 가볍게 시작해요. 식사는 나머지 10시간 안에',
          twentyFour: '20시간 단식. 나머지 4시간 안에 하루 1–2끼',
          twentyTwoTwo: '22시간 단식. 나머지 2시간 안에 하루 한 끼',
        },
        schedule: {
          title: '나의 단식 일정',
          fasting: '단식',
          eating: '식사',
          eatingWindowStart: '식사 시작 시간',
          mostOften:
            '대부분 플랜에 따라 아침이나 저녁을 거르거나, 하루에 한두 끼만 먹어요. 어떤 끼니를 거를지 알 수 있도록 먼저 첫 끼 시간을 선택해 주세요.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: '14시간 단식으로 가볍게 시작해요. 식사는 나머지 10시간 안에',
    },
    sixteenEight: {
      description: '가장 인기 있는 플랜이에요! 16시간 단식, 8시간 식사',
    },
    twentyFour: {
      description: '20시간 단식. 나머지 4시간 안에 하루 1–2끼',
    },
    twentyTwoTwo: {
      description: '22시간 단식. 나머지 2시간 안에 하루 한 끼',
    },
    sixOne: {
      description: '일주일에 하루 단식. 단식하는 날은 500kcal 이하로',
    },
    fiveTwo: {
      description: '일주일에 이틀 단식. 단식일 사이는 이틀 쉬어요. 물을 꼭 챙겨 마시세요',
    },
  },
};
