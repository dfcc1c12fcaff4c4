export const onboardingTexts = {
  onboarding: {
    next: '次へ',
    skip: 'スキップ',
    pagesUpdated: {
      intro: {
        title: 'Dovu カロリートラッカー',
        description: '食事を撮るだけで、食べ物、カロリー、マクロをすぐに記録できます。',
        subDescription: '手入力はいりません！',
        thatGood: 'いいですね！',
        alreadyHaveAccount: 'アカウントをお持ちですか？',
        signIn: 'ログイン',
      },
      gender: {
        title: '性別を選んでください',
        description: 'より正確な必要カロリーの推定に使います',
        male: '男性',
        female: '女性',
        preferNotToAnswer: '回答しない',
      },
      activityLevel: {
        title: '普段の1日の活動量は？',
        description: '1日に消費するカロリーの推定に使います',
        sedentary: {
          title: 'ほとんど座っている',
          description: 'デスクワーク中心、動きは少なめ',
        },
        lowActive: {
          title: '軽めに動く',
          description: '少し歩く・買い物・家事',
        },
        active: {
          title: '活動的',
          description: '立ち仕事・歩く・用事で動く',
        },
        veryActive: {
          title: 'とても活動的',
          description: '毎日の力仕事や激しい運動',
        },
      },
      before: {
        title: 'カロリーを記録したことはありますか？',
        tried: '前に試したことがある',
        never: '一度もない',
        stillDoing: '今もしている',
      },
      goal: {
        title: 'いちばんの目標は？',
        loseWeight: '減量',
        maintainCurrentWeight: '体重を維持したい',
        gainWeight: '増量',
      },
      motivation: {
        title: '何を改善したいですか？',
        lookBetter: '見た目を整えたい',
        feelMoreConfident: 'もっと自信を持ちたい',
        improveOverallHealth: '健康状態を良くしたい',
        haveMoreEnergy: 'もっと元気になりたい',
        reduceStress: 'ストレスを減らしたい',
        supportMyImmuneHealth: '免疫力を高めたい',
        improveFocusAndClarity: '集中力と頭の冴えを高めたい',
        detoxAndReset: 'デトックスしてリセットしたい',
        prepareForSpecialEvent: '特別な日に備えたい',
      },
      weAreHere: {
        title: '私たちがついています！',
        soundsGreat: 'いいですね',
        description:
          'ラクな日もあれば、そうでない日もあります。どんな日も、目標に届くまで一緒に歩みます。',
      },
      longTerm: {
        title: 'Dovuで続く結果を',
        subDescription: 'Dovuユーザーの80%が、6か月後も順調に続けています',
      },
      birthday: {
        title: '生まれた年は？',
        description: '年齢は、あなたに合った断食プランの作成に使います',
      },
      units: {
        title: '使用する単位は？',
        description: '選んだ単位は、アプリ内のすべての数値に使われます',
        metric: 'メートル法（m、kg、ml）',
        imperial: 'ヤード・ポンド法（ft、lb、fl oz）',
      },
      height: {
        title: '身長は？',
        description: 'おおよそで大丈夫です',
      },
      weight: {
        title: '体重は？',
        description: 'おおよそで大丈夫です',
      },
      targetWeight: {
        title: '目標体重を入力してください',
        description: '進捗がわかりやすくなります',
      },
      greatGoal: {
        titles: {
          loseWeight:
            '<highlight>{{value}}</highlight>の減量は現実的な目標。思うよりラクに達成できます',
          gainWeight:
            '<highlight>{{value}}</highlight>の増量は現実的な目標。思うよりラクに達成できます',
          maintainCurrentWeight: '<highlight>{{value}}</highlight>の維持は、思うよりラクです',
        },
        description: 'ユーザーの92%が、Dovuで変化を実感し、結果が続いていると答えています',
        imReadyToStart: '準備OK！始めます',
      },
      workouts: {
        title: 'ワークアウトの頻度は？',
        description: '1日の必要カロリーをより正確に計算するために使います',
        regularly: {
          title: '定期的に',
          description: '週3〜5回以上',
        },
        sometimes: {
          title: 'ときどき',
          description: '週1〜2回',
        },
        rarelyOrNever: {
          title: 'ほとんどしない',
          description: '週1回未満',
        },
      },
      speed: {
        titles: {
          default: '目標までのペースは？',
          maintainCurrentWeight: '体重は自然に増減します',
        },
        sliderTitles: {
          loseWeight: '1週間の減量ペース',
          gainWeight: '1週間の増量ペース',
        },
        slow: 'ゆっくり',
        recommended: 'おすすめ',
        optimal: '最適',
        fast: '早め',
        dangerous: '危険',
        notes: {
          loseWeight: '多くの方にとって安全で続けやすいペースは、週{{value}}の減量です',
          gainWeight:
            '増量を急ぐ（{{value}}/週）と結果は早まりますが、脂肪が増えやすい場合があります',
          maintainCurrentWeight:
            '1週間のうちに{{value}}ほど変わることがあります。健康な方なら普通のことで、脂肪が増減したわけではありません',
        },
      },
      addCalories: {
        title: '運動した日はカロリーを調整しますか？',
        description: 'よく動いた日に、食べる量が足りなくなるのを防ぎます',
      },
      looseTwice: {
        titles: {
          loseWeight: 'サポートがあると、ひとりよりも減量が進みます',
          gainWeight: 'サポートがあると、ひとりよりも増量が進みます',
          maintainCurrentWeight: 'サポートがあると、体重維持はひとりのときより2倍ラクになります',
        },
        description:
          'ユーザーからは、アプリのおかげで減量の目標を達成し、維持できているという声が届いています。',
        note: 'Dovuが、続けられるプラン作りをサポートします',
        goingSoloDesc: 'ひとりで',
        withDovuDesc: 'Dovuと一緒に',
      },
      trackNutrition: {
        title: '何日続けたいですか？',
        description: '短い期間でも、続ければしっかり習慣になります',
        days50: {
          title: '50日連続',
          description: 'お見事',
        },
        days30: {
          title: '30日連続',
          description: 'すばらしい',
        },
        days14: {
          title: '14日連続',
          descriptionUpd: 'すごい',
        },
        days7: {
          title: '7日連続',
          description: 'いいですね',
        },
      },
      habit: {
        title: '続けることで、習慣になる',
        description:
          '記録する時間を決めて、毎日続けましょう。すぐに歯みがきのように当たり前になります。',
        gotIt: 'わかりました！',
      },
      trackMeals: {
        title: '食事はどのくらい記録しますか？',
        everyMeal: {
          title: 'すべての食事',
          description: 'おやつや飲み物も含めて',
        },
        onlyMainMeals: {
          title: '主な食事だけ',
          description: '朝食・昼食・夕食',
        },
        whenIRemember: {
          title: '思い出したときに',
          description: 'リマインダーがあると安心',
        },
        occasionally: {
          title: 'たまに',
          description: 'ときどき確認する程度',
        },
      },
      ultimateChoice: {
        title: '<highlight>2億件以上</highlight>の食事ログがDovu AIを支えています',
        description: '実際のユーザーの記録をもとに、Dovuは92%の精度でカロリーを推定します',
      },
      badEatingHabits: {
        title: '改善したい習慣は？',
        iLoveChocolateAndCandy: 'チョコやお菓子が大好き',
        sodaIsMyBestFriend: '炭酸飲料が手放せない',
        iConsumeALotOfSaltyFood: '塩辛いものをよく食べる',
        imAMidnightSnacker: '夜中につい食べる',
        junkFoodIsMyGuiltyPleasure: 'ジャンクフードがやめられない',
        iEatWheneverIFeelBad: '気分が沈むと食べてしまう',
        iTendToOvereat: 'つい食べすぎる',
        iWantsSayNoToADrink: 'お酒をすすめられると断れない',
        noneOfTheAbove: '当てはまらない',
      },
      dietType: {
        title: '食事タイプは？',
        description: 'あなた専用のプランの調整に使います',
        balanced: {
          title: 'バランス型',
          description: '何でも少しずつ、禁止なし',
        },
        lowCarb: {
          title: '低糖質',
          description: 'パン・パスタ・砂糖を控えめに',
        },
        keto: {
          title: 'ケト',
          description: '炭水化物はごくわずか、脂質はたっぷり',
        },
        highProtein: {
          title: '高たんぱく',
          description: '肉・魚・卵・豆を多めに',
        },
        lowFat: {
          title: '低脂質',
          description: 'あっさりした食事、油とバターは控えめ',
        },
        vegetarian: {
          title: 'ベジタリアン',
          description: '肉も魚も食べない',
        },
        balancedDescription: '家でも外食でも続けやすい',
        lowCarbDescription: '甘いものやでんぷんを控えて、エネルギーを安定させる',
        ketoDescription: 'パンがなくても平気な人向けの、厳しめのプラン',
        highProteinDescription: '腹持ちがよく、筋肉づくりにも役立つ',
        lowFatDescription: 'あっさりした食事を、たっぷりと',
      },
      dietaryRestriction: {
        title: '食事で控えているものはありますか？',
        lactoseFree: '乳糖不使用',
        sugarFree: '砂糖不使用',
        glutenFree: 'グルテン不使用',
        nutFree: 'ナッツ・ピーナッツ不使用',
        none: 'なし',
      },
      clock: {
        title: 'どう食べるかは、いつ食べるかと同じくらい大切',
        description:
          '食事の時間を決めておくと、食べる頃にはほどよくお腹がすき、空腹になりすぎません。',
        gotIt: 'わかりました！',
      },
      countMeals: {
        title: '1日に何回食べますか？',
      },
      fasting: {
        title: '間欠的断食を試したことはありますか？',
        yeahIMDoingItNow: 'はい、今もしています',
        yeahTriedItButNotAnymore: 'はい、でも今はしていません',
        noButSoundsCool: 'いいえ、でも興味があります',
        nopeNoIdeaWhatThatIs: 'いいえ、何のことかわかりません',
        nopeAndIMNotInterested: 'いいえ、興味もありません',
      },
      mealRouting: {
        title: '1日の最初と最後の食事は、普段いつですか？',
        firstMeal: '最初の食事',
        lastMeal: '最後の食事',
      },
      where: {
        title: '外食はしますか？',
        onlyAtHome: '家で食べるだけ',
        sometimes: 'ときどき',
        often: 'よくする',
      },
      notification: {
        title: '目標をもっと早く、もっとラクに',
        allowNotifications: '通知を許可する',
        description:
          '食事どきのひと声があれば、記録は続きます。リマインダーをオンにすると、お知らせします。',
      },
      magic: {
        title: 'プログラムを作成しています',
        customizingHealthPlan: '健康プランを調整中',
        applyingBmrFormula: '基礎代謝（BMR）を計算中',
        estimatingYourMetabolicAge: '代謝年齢を推定中',
        finalizingResults: '結果を仕上げています',
      },
      personalPlan: {
        title: 'おめでとうございます！',
        description: 'あなた専用の健康プランができました！',
        youCanReach: '達成できる目標',
        reachDate: '{{date}}までに{{value}}！',
        kcalDay: 'kcal／日',
        carbsPercent: '炭水化物（{{value}}%）',
        proteinPercent: 'たんぱく質（{{value}}%）',
        fatPercent: '脂質（{{value}}%）',
        youCanEditThisAnytime: 'いつでも変更できます',
        howToReachYourGoals: '目標を達成するには',
        howToKeepYourWeight: '体重を維持するには',
        youSeePositiveEffects: 'まもなく、健康への良い変化を実感できます',
        letsGetStarted: 'さあ、始めましょう！',
        trackYourFood: '食事を記録して習慣にする',
        followYourDailyCalorieRecommendation: '1日のおすすめカロリーを守る',
        balanceYourCarbs: '炭水化物・たんぱく質・脂質のバランスをとる',
        reducedRiskOfDiabetes: 'きちんと食べてよく動くと、2型糖尿病のリスクを下げられます',
      },
      cheatMeal: {
        title: '週末は少し多めに食べたいですか？',
        description:
          '週末のチートミールで、目標を守りやすくなることもあります。ひとつのアイデアですが、<bold>— あなたのプランはあなた次第！</bold>',
        saturdaysSundays: 'はい（土・日）',
        fridaysSaturdaysSundays: 'はい（金・土・日）',
        fridaysSaturdays: 'はい（金・土）',
        noIdRatherNot: 'いいえ、やめておきます',
        notSureMaybe: 'まだわかりません',
      },
      weekdays: {
        title: '大丈夫、続けられるようにお手伝いします！',
        description:
          'プランに余裕があれば、週末はカロリー目標が高くなります。休日を楽しんでください！そのぶん、減量には時間がかかります。',
        keepingDescription:
          'プランに余裕があれば、カロリー目標は週末に高く、ほかの日は少し低くなります。休日を楽しんでください！',
        gainingDescription: '週末はカロリー目標が高くなります。休日を楽しんでください！',
        cool: 'いいね',
        weekendCalorieGoals: '週末のカロリー目標',
      },
      review: {
        title: '応援してください',
        appRatingBadge: {
          title: 'ストアの総合評価',
          description: '10万件以上のレビュー',
        },
        subtitle: 'Dovuは、あなたのような人のために生まれました',
        description: '3,000,000人以上が利用しています',
        textOne:
          '食事日記はいつも三日坊主でした。今は写真を撮るだけで昼食を記録できます！量る手間も探す手間もなし。すっかり夢中です！',
        textTwo:
          'Dovuの写真記録は、祖母の煮込み料理までわかります！ときどき材料を直すだけで終わり。今では家族みんなで使っています。',
        textThree:
          'ひと口目の前にお皿を撮る — それだけです！数秒で終わります。自分が何を食べているのか、やっとわかりました。',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: '先週、食物繊維の多い食品をどのくらい食べましたか？',
        everyDay: '毎日',
        aFewTimes: '数回',
        rarely: 'ほとんど食べない',
        hardToRemember: '思い出せない',
      },
      energyDipsFrequency: {
        title: '急に疲れを感じることはよくありますか？',
        daily: '毎日',
        fewTimesWeek: '週に数回',
        rarely: 'ほとんどない',
        notSure: 'わかりません',
      },
      wakeRested: {
        title: 'すっきり目覚められますか？',
        almostAlways: 'ほぼ毎日',
        often: 'よくある',
        sometimes: 'ときどき',
        rarely: 'あまりない',
        never: 'まったくない',
      },
      dietAffectsSleep: {
        title: '食事は睡眠に影響していますか？',
        yes: 'はい',
        sometimes: 'ときどき',
        no: 'いいえ',
        dontKnow: 'わかりません',
      },
      goalApproach: {
        title: '目標にどう取り組みたいですか？',
        onMyOwn: 'ひとりで',
        withPartner: 'パートナーと',
        inGroup: 'グループで',
        notSureYet: 'まだ決めていない',
      },
      healthData: {
        button: '同期を有効にする',
        later: 'あとで',
        descriptionAndroid:
          'Health Connectと連携すると、アクティビティ、歩数、消費カロリーが自動で記録されます。正確なデータで食事を管理しやすくなり、目標にも早く近づけます',
      },
      healthConditions: {
        title: '次のうち、当てはまるものはありますか？',
        description: '当てはまる場合は、始める前にプランを医師に見せてください',
        depression: 'うつ／不安',
        highBloodPressure: '高血圧',
        highCholesterol: '高コレステロール',
        heartDesease: '心臓の病気',
        other: 'その他',
        noneOfTheAbove: '当てはまらない',
      },
      diabetes: {
        title: '糖尿病と診断されたことはありますか？',
        type1: '1型',
        type2: '2型',
        preDiabetes: '糖尿病予備群',
        no: 'いいえ',
      },
      weightLossMedication: {
        title: '減量のための薬を使っていますか？',
        description: '例：オゼンピック、ウゴービなど',
        yes: 'はい',
        no: 'いいえ',
        consideringIt: '検討中',
      },
      eatingDisorder: {
        title: '現在、摂食障害と診断されていますか？',
        description: '例：過食嘔吐、拒食症など',
        yes: 'はい',
        no: 'いいえ',
      },
      empathy: {
        title: 'ご回答ありがとうございます',
        description:
          'あなたの体と目標に合わせてプランを作ります。医師にも見てもらいましょう。健康的な習慣づくりを、1食ずつDovuがお手伝いします。',
      },
      camera: {
        note: 'お皿全体を枠に入れてください',
      },
      logFirstMeal: {
        title: '目標に向けて動き出そう！\n<green>最初の食事を記録しよう！</green>',
        description: '次に食べるものを写真に撮ってください。計算はDovuにおまかせ。',
        addFirstMeal: '最初の食事を追加',
      },
      magicPhotoWaiting: {
        title: '少々お待ちください',
        settingThingsInMotion: '準備を始めています',
        adjustingThePlan: 'プランを調整中',
        gettingDovuReadyForYou: 'Dovuを準備しています',
      },
    },
    mini: {
      intro: {
        title: '登録できました！\nプランを仕上げましょう',
        description: 'プロフィールの設定に、あと少し情報が必要です',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'カメラが栄養トラッカーに',
        },
        longTerm: {
          title: '自分で数えなくていい。\n食事を撮るだけ。',
          description:
            '量るのも、探すのも、入力も不要。写真1枚で、Dovuがカロリーとマクロを記録します',
        },
        unhealthyHealthy: {
          title: '「不健康」＝高カロリーとは限りません',
          description: '食べ物の中身をDovuがお見せします。あきらめていたものも、食べ続けられます',
        },
        weAreHere: {
          title: 'のDovuユーザーが6か月後も順調に継続',
          footnote: '2026年に実施したDovuユーザー調査に基づく',
        },
      },
    },
    goalAndFocus: '目標と重点',
    bodyData: '体のデータ',
    lifestyle: 'ライフスタイル',
    eatingHabits: '食習慣',
  },
  gotIt: 'わかりました',
  custom: 'カスタム',
  barrierDifficulties: {
    question1: {
      title: '健康的な食事で、いちばん難しいことは？',
      foodCravings: 'つい食べたくなる',
      lateNightSnacking: '夜遅くの間食',
      unhealthyHabits: '体に良くない習慣',
      test: 'テスト',
    },
    question2: {
      title: '続けるうえで、いちばん大変なことは？',
      busySchedule: '忙しい毎日',
      tooManyRestrictions: '制限が多すぎる',
      lackOfSupport: 'サポートが足りない',
    },
    question3: {
      title: 'いちばんの課題は？',
      lackOfTime: '時間が足りない',
      cravings: 'つい食べたくなる',
      stayingConsistent: '続けること',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'いちばん減らしにくい甘いものは？',
      sodaOrSweetDrinks: '炭酸飲料や甘い飲み物',
      junkFoodSnacks: '体に良くないおやつ',
      chocolateAndCandy: 'チョコやキャンディ',
    },
    question2: {
      title: '自分にいちばん近いのは？',
      saltySnackCravings: '塩辛いおやつが欲しくなる',
      lateNightSnacking: '夜遅くの間食',
      eatingWhenStressed: 'ストレスがあると食べてしまう',
    },
    question3: {
      title: 'いちばんよくあることは？',
      tendToOvereat: '思ったより多く食べてしまう',
      portionsGetTooBig: '量がつい多くなる',
      snackTooOften: '間食が多すぎる',
    },
    question4: {
      title: 'お酒はどのくらい飲みますか？',
      alcoholOften: 'よく飲む',
      alcoholSometimes: 'ときどき',
      alcoholRarelyOrNever: 'ほとんど飲まない',
    },
  },
  eatingOutChallenge: {
    title: '外食でいちばん困ることは？',
    fewHealthy: '健康的なメニューが少ない',
    nothingFine: 'とくにない',
    notKnowingCalories: 'カロリーがわからない',
    portionsTooBig: '量が多すぎる',
  },
  calorieGuessing: {
    title: '食事のカロリーを予想するのは簡単ですか？',
    haveNoIdea: 'まったくわからない',
    easy: '簡単',
    moreOrLess: 'なんとなくわかる',
    hard: '難しい',
  },
  orderingStyle: {
    title: '注文するとき、どう選びますか？',
    balance: '味と健康のバランスで選ぶ',
    healthiestOption: 'いちばん健康的なものを選ぶ',
    goForTaste: '味で選ぶ',
    dependsOnMood: '気分次第',
  },
  alcoholRegularity: {
    title: 'お酒はどのくらい飲みますか？',
    moreThanOnce: '週に2回以上',
    fewAMonth: '月に数回',
    fewAYear: '年に数回',
    doNotRemember: '最後に飲んだ日を覚えていない',
  },
  alcoholAmount: {
    title: '飲むときは、普段どのくらいですか？',
    oneDrink: '1杯だけ',
    twoToThree: '2〜3杯',
    more: 'それ以上',
    doNotDrink: 'お酒は飲まない',
  },
  alcoholInsight: {
    title: 'お酒のカロリーは二重に',
    subtitle:
      'お酒そのものにも、一緒に食べるものにもカロリーがあります。どちらも見落としがちです。',
    note: '出典：Kwokほか、British Journal of Nutrition（2019年）',
  },
};
