export const onboardingTexts = {
  onboarding: {
    next: '다음',
    skip: '건너뛰기',
    pagesUpdated: {
      intro: {
        title: 'Dovu 영양 트래커',
        description: '식사를 찍으면 음식이 바로 기록되고 칼로리와 매크로가 분석돼요.',
        subDescription: '직접 입력할 필요가 없어요!',
        thatGood: '좋아요!',
        alreadyHaveAccount: '이미 계정이 있나요?',
        signIn: '로그인',
      },
      gender: {
        title: '성별을 선택해 주세요',
        description: '더 정확한 칼로리 필요량을 계산하는 데 사용돼요',
        male: '남성',
        female: '여성',
        preferNotToAnswer: '답변하지 않음',
      },
      activityLevel: {
        title: '평소 하루 활동량은 어느 정도인가요?',
        description: '몸이 하루에 소모하는 칼로리를 추정하는 데 도움이 돼요',
        sedentary: {
          title: '대부분 앉아 있어요',
          description: '책상에서 일하고 거의 움직이지 않아요',
        },
        lowActive: {
          title: '가벼운 활동',
          description: '조금 걷고, 볼일을 보고, 집안일을 해요',
        },
        active: {
          title: '활동적이에요',
          description: '하루 대부분을 서서 보내요',
        },
        veryActive: {
          title: '매우 활동적이에요',
          description: '매일 몸을 쓰는 일이나 강도 높은 운동을 해요',
        },
      },
      before: {
        title: '칼로리를 추적해 본 적이 있나요?',
        tried: '전에 해봤어요',
        never: '한 번도 없어요',
        stillDoing: '지금 하고 있어요',
      },
      goal: {
        title: '가장 큰 목표는 무엇인가요?',
        loseWeight: '체중 감량',
        maintainCurrentWeight: '체중 유지',
        gainWeight: '체중 증가',
      },
      motivation: {
        title: '무엇을 개선하고 싶으신가요?',
        lookBetter: '더 멋진 모습',
        feelMoreConfident: '더 큰 자신감',
        improveOverallHealth: '전반적인 건강',
        haveMoreEnergy: '더 많은 에너지',
        reduceStress: '스트레스 줄이기',
        supportMyImmuneHealth: '면역 건강',
        improveFocusAndClarity: '집중력과 맑은 정신',
        detoxAndReset: '디톡스 & 리셋',
        prepareForSpecialEvent: '특별한 날 준비',
      },
      weAreHere: {
        title: '저희가 함께할게요!',
        soundsGreat: '좋아요',
        description:
          '쉬운 날도 있고 힘든 날도 있을 거예요. 어떤 날이든 목표에 닿을 때까지 곁에 있을게요.',
      },
      longTerm: {
        title: 'Dovu로 꾸준한 변화를',
        subDescription: 'Dovu 사용자의 80%는 6개월 후에도 꾸준한 변화를 이어가요',
      },
      birthday: {
        title: '몇 년도에 태어나셨나요?',
        description: '나이를 알려주시면 나에게 맞는 단식 플랜을 만드는 데 도움이 돼요',
      },
      units: {
        title: '어떤 단위를 사용하시나요?',
        description: '선택한 단위가 앱의 모든 측정값에 적용돼요',
        metric: '미터법 (m, kg, ml)',
        imperial: '야드·파운드법 (ft, lb, fl oz)',
      },
      height: {
        title: '키가 어떻게 되시나요?',
        description: '대략적인 값도 괜찮아요',
      },
      weight: {
        title: '체중이 어떻게 되시나요?',
        description: '대략적인 값도 괜찮아요',
      },
      targetWeight: {
        title: '목표 체중을 입력해 주세요',
        description: '진행 상황을 더 쉽게 확인할 수 있어요',
      },
      greatGoal: {
        titles: {
          loseWeight:
            '<highlight>{{value}}</highlight> 감량은 현실적인 목표예요 — 생각보다 더 쉬울 수 있어요',
          gainWeight:
            '<highlight>{{value}}</highlight> 증량은 현실적인 목표예요 — 생각보다 더 쉬울 수 있어요',
          maintainCurrentWeight: '<highlight>{{value}}</highlight> 유지, 생각보다 쉬워요',
        },
        description: '사용자의 92%가 Dovu로 눈에 띄는 변화를 느꼈고, 그 결과가 오래간다고 말해요',
        imReadyToStart: '시작할 준비 됐어요',
      },
      workouts: {
        title: '운동은 얼마나 자주 하시나요?',
        description: '하루 칼로리 필요량을 더 정확하게 계산하는 데 도움이 돼요',
        regularly: {
          title: '자주 해요',
          description: '주 3–5회 이상',
        },
        sometimes: {
          title: '가끔 해요',
          description: '주 1–2회',
        },
        rarelyOrNever: {
          title: '거의 안 해요',
          description: '주 1회 미만',
        },
      },
      speed: {
        titles: {
          default: '목표에 얼마나 빨리 도달하고 싶으신가요?',
          maintainCurrentWeight: '체중은 자연스럽게 오르내릴 수 있어요',
        },
        sliderTitles: {
          loseWeight: '주당 체중 감량 속도',
          gainWeight: '주당 체중 증가 속도',
        },
        slow: '천천히',
        recommended: '추천',
        optimal: '최적',
        fast: '빠르게',
        dangerous: '위험',
        notes: {
          loseWeight: '대부분의 사람에게 안전하고 지속 가능한 속도는 주당 {{value}} 감량이에요',
          gainWeight: '빠른 증량(주당 {{value}})은 결과를 앞당길 수 있지만, 체지방이 늘 수 있어요',
          maintainCurrentWeight:
            '일주일 동안 {{value}} 정도 달라질 수 있어요. 건강한 사람에게는 정상적인 일이며, 지방이 늘거나 줄었다는 뜻은 아니에요',
        },
      },
      addCalories: {
        title: '운동하면 칼로리를 조정할까요?',
        description: '활동이 많은 날 너무 적게 먹지 않도록 도움이 돼요',
      },
      looseTwice: {
        titles: {
          loseWeight: '혼자보다 도움을 받을 때 체중을 더 많이 감량해요',
          gainWeight: '혼자보다 도움을 받을 때 체중을 더 많이 늘려요',
          maintainCurrentWeight: '도움을 받으면 혼자보다 두 배 더 쉽게 체중을 유지해요',
        },
        description: '사용자들은 이 앱이 오래가는 체중 목표를 이루는 데 도움이 됐다고 말해요.',
        note: 'Dovu가 계획을 지키도록 도와드려요',
        goingSoloDesc: '혼자서',
        withDovuDesc: 'Dovu와 함께',
      },
      trackNutrition: {
        title: '얼마나 꾸준히 하고 싶으신가요?',
        description: '짧은 연속 기록도 강한 습관을 만들어요',
        days50: {
          title: '50일 연속',
          description: '최고예요',
        },
        days30: {
          title: '30일 연속',
          description: '놀라워요',
        },
        days14: {
          title: '14일 연속',
          descriptionUpd: '훌륭해요',
        },
        days7: {
          title: '7일 연속',
          description: '좋아요',
        },
      },
      habit: {
        title: '꾸준함이 습관을 만들어요',
        description:
          '기록할 시간을 정하고 매일 지켜 보세요. 곧 양치질처럼 자연스러운 일이 될 거예요.',
        gotIt: '알겠어요!',
      },
      trackMeals: {
        title: '식사를 어떻게 기록할 계획인가요?',
        everyMeal: {
          title: '모든 식사',
          description: '간식과 음료까지, 먹는 건 모두 기록할게요',
        },
        onlyMainMeals: {
          title: '주요 식사만',
          description: '아침·점심·저녁만 기록할게요',
        },
        whenIRemember: {
          title: '생각날 때',
          description: '알림이 한두 번 오면 도움이 돼요',
        },
        occasionally: {
          title: '가끔',
          description: '이따금 확인만 할게요',
        },
      },
      ultimateChoice: {
        title: '<highlight>2억+</highlight> 음식 기록이 Dovu AI를 만듭니다',
        description: '실제 사용자 기록 덕분에 Dovu는 92% 정확도로 칼로리를 추정해요',
      },
      badEatingHabits: {
        title: '어떤 습관을 개선하고 싶으신가요?',
        iLoveChocolateAndCandy: '초콜릿과 사탕을 좋아해요',
        sodaIsMyBestFriend: '탄산음료를 달고 살아요',
        iConsumeALotOfSaltyFood: '짠 음식을 많이 먹어요',
        imAMidnightSnacker: '야식을 즐겨요',
        junkFoodIsMyGuiltyPleasure: '정크푸드를 못 끊겠어요',
        iEatWheneverIFeelBad: '기분이 안 좋으면 먹어요',
        iTendToOvereat: '과식하는 편이에요',
        iWantsSayNoToADrink: '술자리를 거절 못 해요',
        noneOfTheAbove: '해당 없음',
      },
      dietType: {
        title: '어떤 식단을 하고 계신가요?',
        description: '맞춤 플랜을 조정하는 데 사용돼요',
        balanced: {
          title: '균형식',
          description: '무엇이든 골고루, 금지 음식 없이',
        },
        lowCarb: {
          title: '저탄수화물',
          description: '빵, 파스타, 설탕은 적게',
        },
        keto: {
          title: '키토',
          description: '탄수화물은 거의 없이, 지방은 넉넉히',
        },
        highProtein: {
          title: '고단백',
          description: '고기, 생선, 계란, 콩을 더 많이',
        },
        lowFat: {
          title: '저지방',
          description: '기름기 적은 음식, 기름과 버터는 조금만',
        },
        vegetarian: {
          title: '채식',
          description: '고기와 생선 없이',
        },
        balancedDescription: '집에서도 외식할 때도 지키기 쉬워요',
        lowCarbDescription: '단것과 전분을 줄여 에너지를 일정하게',
        ketoDescription: '빵이 없어도 괜찮은 분을 위한 엄격한 플랜',
        highProteinDescription: '포만감이 오래가고 근육에도 도움이 돼요',
        lowFatDescription: '가벼운 식사를 더 넉넉한 양으로',
      },
      dietaryRestriction: {
        title: '알아두어야 할 식이 제한이 있나요?',
        lactoseFree: '무유당',
        sugarFree: '무설탕',
        glutenFree: '무글루텐',
        nutFree: '견과류·땅콩 제외',
        none: '없음',
      },
      clock: {
        title: '언제 먹느냐만큼 어떻게 먹느냐도 중요해요',
        description: '규칙적으로 먹으면 너무 허기지지 않고 알맞게 배고픈 상태로 식탁에 앉게 돼요.',
        gotIt: '알겠어요!',
      },
      countMeals: {
        title: '하루에 몇 끼를 드시나요?',
      },
      fasting: {
        title: '간헐적 단식을 해본 적이 있나요?',
        yeahIMDoingItNow: '네, 지금도 하고 있어요',
        yeahTriedItButNotAnymore: '네, 해봤지만 지금은 안 해요',
        noButSoundsCool: '아니요, 하지만 관심 있어요',
        nopeNoIdeaWhatThatIs: '아니요, 뭔지 잘 몰라요',
        nopeAndIMNotInterested: '아니요, 관심 없어요',
      },
      mealRouting: {
        title: '하루의 첫 끼와 마지막 끼는 보통 언제 드시나요?',
        firstMeal: '첫 끼',
        lastMeal: '마지막 끼',
      },
      where: {
        title: '외식을 하시나요?',
        onlyAtHome: '집에서만 먹어요',
        sometimes: '가끔 해요',
        often: '자주 해요',
      },
      notification: {
        title: '목표를 더 빠르고 쉽게 달성하세요 🚀',
        allowNotifications: '알림 허용',
        description:
          '식사 시간에 짧은 알림 하나면 기록을 이어갈 수 있어요. 리마인더를 켜면 알려드릴게요.',
      },
      magic: {
        title: '맞춤 프로그램을 만들고 있어요',
        customizingHealthPlan: '건강 플랜 맞추는 중',
        applyingBmrFormula: '기초대사량(BMR) 계산 중',
        estimatingYourMetabolicAge: '대사 나이 추정 중',
        finalizingResults: '결과 마무리 중',
      },
      personalPlan: {
        title: '축하합니다!',
        description: '나만의 건강 플랜이 준비됐어요!',
        youCanReach: '충분히 도달할 수 있어요',
        reachDate: '{{date}}까지 {{value}}!',
        kcalDay: 'kcal/일',
        carbsPercent: '탄수화물 ({{value}}%)',
        proteinPercent: '단백질 ({{value}}%)',
        fatPercent: '지방 ({{value}}%)',
        youCanEditThisAnytime: '언제든지 수정할 수 있어요',
        howToReachYourGoals: '목표를 이루는 방법',
        howToKeepYourWeight: '체중을 유지하는 방법',
        youSeePositiveEffects: '곧 건강에 좋은 변화가 보일 거예요',
        letsGetStarted: '시작해 볼까요!',
        trackYourFood: '음식을 기록해 습관으로 만들기',
        followYourDailyCalorieRecommendation: '하루 권장 칼로리 지키기',
        balanceYourCarbs: '탄수화물·단백질·지방 균형 맞추기',
        reducedRiskOfDiabetes: '잘 먹고 더 많이 움직이면 2형 당뇨병 위험을 낮출 수 있어요',
      },
      cheatMeal: {
        title: '주말에는 조금 더 드시고 싶으신가요?',
        description:
          '주말 치트밀이 목표를 지키는 데 도움이 될 때도 있어요. 어디까지나 제안이에요 <bold>— 당신의 플랜, 당신의 규칙!</bold>',
        saturdaysSundays: '네, 토·일에요',
        fridaysSaturdaysSundays: '네, 금·토·일에요',
        fridaysSaturdays: '네, 금·토에요',
        noIdRatherNot: '아니요, 괜찮아요',
        notSureMaybe: '잘 모르겠어요',
      },
      weekdays: {
        title: '걱정 마세요, 꾸준히 이어가도록 도와드릴게요!',
        description:
          '플랜에 여유가 있으면 주말에는 칼로리 목표가 높아져요. 마음껏 쉬세요! 대신 체중 감량에는 시간이 더 걸려요.',
        keepingDescription:
          '플랜에 여유가 있으면 칼로리 목표가 주말에는 높아지고 다른 날에는 조금 낮아져요. 마음껏 쉬세요!',
        gainingDescription: '주말에는 칼로리 목표가 높아져요. 마음껏 쉬세요!',
        cool: '좋아요',
        weekendCalorieGoals: '주말 칼로리 목표',
      },
      review: {
        title: '응원의 마음을 전해 주세요',
        appRatingBadge: {
          title: '스토어 전체 평점',
          description: '10만+ 앱 리뷰',
        },
        subtitle: 'Dovu는 당신 같은 분을 위해 만들었어요',
        description: '300만+ 사용자가 신뢰해요',
        textOne:
          '식단 일기는 늘 사흘이면 포기했어요. 이제는 사진만 찍으면 📸 점심이 기록돼요! 저울도 검색도 필요 없어요. 완전히 빠졌어요!',
        textTwo:
          '할머니표 찌개까지 사진으로 알아봐요! 가끔 재료 하나만 고치면 끝이에요. 이제 온 가족이 쓰고 있어요.',
        textThree:
          '첫 입 먹기 전에 접시를 찍어요—그게 전부예요! 몇 초면 돼요. 내가 뭘 먹는지 이제야 알겠어요.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: '지난주에 식이섬유가 풍부한 음식을 얼마나 자주 드셨나요?',
        everyDay: '매일',
        aFewTimes: '몇 번',
        rarely: '거의 안 먹었어요',
        hardToRemember: '기억이 잘 안 나요',
      },
      energyDipsFrequency: {
        title: '기운이 뚝 떨어질 때가 자주 있나요?',
        daily: '매일',
        fewTimesWeek: '일주일에 몇 번',
        rarely: '거의 없어요',
        notSure: '잘 모르겠어요',
      },
      wakeRested: {
        title: '아침에 개운하게 일어나시나요?',
        almostAlways: '거의 항상',
        often: '자주',
        sometimes: '가끔',
        rarely: '드물게',
        never: '전혀 아니에요',
      },
      dietAffectsSleep: {
        title: '식단이 수면에 영향을 주나요?',
        yes: '예',
        sometimes: '가끔',
        no: '아니요',
        dontKnow: '잘 모르겠어요',
      },
      goalApproach: {
        title: '목표를 어떻게 이루고 싶으신가요?',
        onMyOwn: '혼자서',
        withPartner: '파트너와 함께',
        inGroup: '여럿이 함께',
        notSureYet: '아직 모르겠어요',
      },
      healthData: {
        button: '동기화 켜기',
        later: '나중에',
        descriptionAndroid:
          'Health Connect를 연결하면 활동, 걸음 수, 소모 칼로리가 자동으로 기록돼요 — 더 정확한 데이터로 식단을 잘 관리하고 목표에 더 빨리 도달할 수 있어요',
      },
      healthConditions: {
        title: '다음 중 해당하는 것이 있나요?',
        description: '해당한다면 시작하기 전에 플랜을 의사에게 보여 주세요',
        depression: '우울증 / 불안',
        highBloodPressure: '고혈압',
        highCholesterol: '고콜레스테롤',
        heartDesease: '심장 질환',
        other: '기타',
        noneOfTheAbove: '해당 없음',
      },
      diabetes: {
        title: '당뇨병 진단을 받으신 적이 있나요?',
        type1: '1형',
        type2: '2형',
        preDiabetes: '당뇨병 전단계',
        no: '아니요',
      },
      weightLossMedication: {
        title: '체중 감량 약물을 복용 중이신가요?',
        description: '오젬픽, 위고비 등 유사 약물',
        yes: '예',
        no: '아니요',
        consideringIt: '고려 중이에요',
      },
      eatingDisorder: {
        title: '현재 섭식장애 진단을 받은 상태이신가요?',
        description: '폭식증, 거식증 또는 이와 유사한 장애를 포함해요',
        yes: '예',
        no: '아니요',
      },
      empathy: {
        title: '알려주셔서 감사해요',
        description:
          '몸과 목표에 맞춰 플랜이 만들어져요. 의사에게도 보여 주세요. Dovu가 한 끼씩 더 건강한 습관을 쌓도록 도와드릴게요.',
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
    mini: {
      intro: {
        title: '완료됐어요!\n이제 플랜을 마무리해요',
        description: '프로필을 설정하려면 몇 가지 정보가 더 필요해요',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: '이제 카메라가 영양 트래커가 됩니다',
        },
        longTerm: {
          title: '직접 계산하지 마세요.\n식사를 찍기만 하세요.',
          description:
            '무게를 재거나 검색하거나 입력하지 않아도 돼요. Dovu가 사진 한 장으로 칼로리와 매크로를 기록해요',
        },
        unhealthyHealthy: {
          title: '‘건강에 안 좋다’가 항상 고칼로리는 아니에요',
          description:
            'Dovu는 음식에 실제로 무엇이 들었는지 보여줘요. 포기해야 한다고 생각했던 음식도 계속 즐길 수 있어요',
        },
        weAreHere: {
          title: 'Dovu 사용자 중 6개월 후에도 꾸준히 이어가는 비율',
          footnote: 'Dovu 사용자 설문조사 기준, 2026',
        },
      },
    },
    goalAndFocus: '목표와 초점',
    bodyData: '신체 정보',
    lifestyle: '생활 습관',
    eatingHabits: '식습관',
  },
  gotIt: '알겠어요',
  custom: '맞춤',
  barrierDifficulties: {
    question1: {
      title: '건강하게 먹을 때 가장 어려운 점은 무엇인가요?',
      foodCravings: '음식에 대한 갈망',
      lateNightSnacking: '야식',
      unhealthyHabits: '건강하지 않은 습관',
      test: '테스트',
    },
    question2: {
      title: '꾸준히 하기 가장 어려운 이유는 무엇인가요?',
      busySchedule: '바쁜 일정',
      tooManyRestrictions: '너무 많은 제한',
      lackOfSupport: '부족한 응원과 도움',
    },
    question3: {
      title: '가장 큰 어려움은 무엇인가요?',
      lackOfTime: '시간 부족',
      cravings: '먹고 싶은 충동',
      stayingConsistent: '꾸준히 이어가기',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: '가장 줄이기 힘든 단 음식은 무엇인가요?',
      sodaOrSweetDrinks: '탄산음료나 단 음료',
      junkFoodSnacks: '건강에 안 좋은 간식',
      chocolateAndCandy: '초콜릿과 사탕',
    },
    question2: {
      title: '어떤 습관이 나와 가장 비슷한가요?',
      saltySnackCravings: '짠 간식이 당겨요',
      lateNightSnacking: '밤늦게 간식을 먹어요',
      eatingWhenStressed: '스트레스받으면 먹어요',
    },
    question3: {
      title: '가장 자주 있는 일은 무엇인가요?',
      tendToOvereat: '생각보다 많이 먹을 때가 많아요',
      portionsGetTooBig: '필요한 양보다 많이 담는 편이에요',
      snackTooOften: '간식을 너무 자주 먹어요',
    },
    question4: {
      title: '술은 얼마나 자주 드시나요?',
      alcoholOften: '자주 마셔요',
      alcoholSometimes: '가끔 마셔요',
      alcoholRarelyOrNever: '거의 안 마셔요',
    },
  },
  eatingOutChallenge: {
    title: '외식할 때 가장 어려운 점은 무엇인가요?',
    fewHealthy: '건강한 메뉴가 적어요',
    nothingFine: '없어요, 괜찮아요',
    notKnowingCalories: '칼로리를 알 수 없어요',
    portionsTooBig: '양이 너무 많아요',
  },
  calorieGuessing: {
    title: '음식의 칼로리를 짐작하는 게 얼마나 쉬운가요?',
    haveNoIdea: '전혀 모르겠어요',
    easy: '쉬워요',
    moreOrLess: '대충 알아요',
    hard: '어려워요',
  },
  orderingStyle: {
    title: '음식을 주문할 때 어떻게 고르시나요?',
    balance: '맛과 건강을 함께 생각해요',
    healthiestOption: '가장 건강한 메뉴를 골라요',
    goForTaste: '맛을 먼저 생각해요',
    dependsOnMood: '기분에 따라 달라요',
  },
  alcoholRegularity: {
    title: '술은 얼마나 자주 드시나요?',
    moreThanOnce: '주 1회 이상',
    fewAMonth: '한 달에 몇 번',
    fewAYear: '일 년에 몇 번',
    doNotRemember: '마지막이 기억 안 나요',
  },
  alcoholAmount: {
    title: '술을 마실 때 보통 얼마나 드시나요?',
    oneDrink: '한 잔만',
    twoToThree: '두세 잔',
    more: '그보다 많이',
    doNotDrink: '술을 안 마셔요',
  },
  alcoholInsight: {
    title: '술은 두 번 계산돼요',
    subtitle: '술은 그 자체로도, 곁들이는 음식으로도 칼로리를 더해요. 둘 다 놓치기 쉬워요.',
    note: '출처: Kwok 외, British Journal of Nutrition (2019)',
  },
};
