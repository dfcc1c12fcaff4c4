export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'カロリー・栄養バランスを記録。\n簡単に。',
    },
    getStarted: '始めましょう',
    gender: {
      title: '生物学的な性別は？',
      description: '代謝、筋肉量、ホルモンの違いを踏まえて、あなたに合った結果を出すために使います',
    },
    height: {
      title: '身長は？',
    },
    weight: {
      title: '現在の体重は？',
    },
    targetWeight: {
      title: '目標体重は？',
    },
    bmr: {
      title: '推定基礎代謝量（BMR）',
      description:
        'BMRは、安静にしていても体が必要とするカロリーです。動いたり運動したりすると、その分が加わります。',
    },
    activityLevel: {
      title: '活動レベルは？',
      description: '仕事、趣味、日常の動きなど、運動以外の活動レベルを選んでください',
      sedentary: {
        title: '座りがち',
        description: '通常 5,000歩/日 未満',
      },
      moderately: {
        title: 'ほどよく活動的',
        description: '通常 5,000〜15,000歩/日',
      },
      veryActive: {
        title: 'とても活動的',
        description: '通常 15,000歩/日 以上',
      },
    },
    stepGoal: {
      title: '1日の歩数目標を決めましょう',
      description: '健康で活動的な毎日のために、1日約10,000歩をおすすめします',
      unit: '歩数',
    },
    exercise: {
      title: '運動の頻度は？',
      description: 'スポーツ、有酸素運動、筋トレを週に何回する予定か選んでください',
      sessionsAWeek: {
        zero: '週0回',
        oneToThree: '週1〜3回',
        fourToSix: '週4〜6回',
        sevenPlus: '週7回以上',
      },
    },
    training: {
      title: 'トレーニングの習慣や予定はありますか？',
      description: '気軽にお答えください。カロリーと活動の目標の調整に使います',
      relaxedActivity: '特になし／軽め',
      lifting: '筋トレ',
      cardio: '有酸素運動／レクリエーションスポーツ',
      cardioAndLifting: '有酸素＆筋トレ',
    },
    amr: {
      title: '推定総消費カロリー（TDEE）',
      description:
        'TDEEは、日常の動きや運動も含めて1日に消費するカロリーです。今の体重を維持するのに必要な量です。',
    },
    workouts: {
      title: '運動の消費カロリーを1日の目標に加えますか？',
      include: {
        title: 'はい、運動の分を加える',
        description: '運動で消費したカロリーに合わせて、1日の目標が変わります',
      },
      keepSeparate: {
        title: 'いいえ、別にする',
        description:
          '1日の目標は、推定した活動レベルのまま変わりません。消費カロリーは引き続き記録されます。',
      },
    },
    diet: {
      title: '食事タイプは？',
      balanced: {
        title: 'バランス型',
        description: '炭水化物・たんぱく質・脂質を均等に',
      },
      lowCarb: {
        title: '低糖質',
        description: '炭水化物を減らし、たんぱく質と脂質を多めに',
      },
      keto: {
        title: 'ケト',
        description: '炭水化物はごく少なく、脂質は多く',
      },
      highProtein: {
        title: '高たんぱく',
        description: '筋肉をつけて保つため、たんぱく質を多めに',
      },
      lowFat: {
        title: '低脂質',
        description: '脂質を減らした軽めの食事',
      },
      vegetarian: {
        title: 'ベジタリアン',
        description: '肉と魚を食べない、植物中心の食事',
      },
    },
    recommended: 'おすすめ',
    mealRouting: {
      title: '1日の最初と最後の食事は、普段いつですか？',
    },
    speed: {
      recommendation: 'おすすめのペースは、成人向けの公的な健康指針に沿っています。',
    },
    magic: {
      progress: {
        analyzingInformation: '情報を分析しています…',
        creatingPersonalizedPlan: 'あなた専用のプランを作成しています…',
        allSet: '準備完了',
        planReady: 'プランができました！',
      },
      title: 'プログラムを作成しています',
      customizingHealthPlan: '健康プランを調整中',
      applyingBmrFormula: '基礎代謝（BMR）を計算中',
      estimatingYourMetabolicAge: '代謝年齢を推定中',
      finalizingResults: '結果を仕上げています',
    },
  },
};
