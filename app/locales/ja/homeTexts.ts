export const homeTexts = {
  main: {
    calorieSummary: {
      goal: '目標：{{value}}',
      left: '残り',
      overBy: '超過',
      eaten: '摂取',
    },
    goalTooltip: {
      title: '今日は目標が高めです！',
      more: '詳しく見る',
    },
    loggedFood: '食べたもの',
    deleteAlert: {
      title: '食事を削除しますか？',
      description: 'この操作は取り消せません。',
    },
    health: {
      connectToAppleHealth: 'Appleヘルスケアに接続',
      connectToHealthConnect: 'Health Connectに接続',
      connect: '接続',
    },
  },
  dailyLog: {
    looksLike: 'まだ何もありません',
    tapPlus: '＋をタップして、今日の最初の食事を追加しましょう',
    logged: '記録済み：{{count}}',
    loggedFoods: '記録した食べ物',
    trackAgain: 'もう一度記録',
    hurryUp: 'おいしいものを記録しましょう！',
    timepicker: {
      title: '食事の時刻を選んでください',
      description: 'その時刻の食事として記録されます',
    },
  },
  goalModal: {
    title: '1日の目標の計算方法',
    subtitle:
      '1日の目標は固定ではありません。基本の必要カロリー、予定したチートミール、活動量に合わせて変わります',
    labelBaseGoal: '基本の目標',
    labelCheatMeal: 'チートミール',
    labelBurnedCalories: '消費カロリー',
    totalLabel: '合計',
    totalValue: '{{value}} kcal',
    gotIt: 'わかりました',
  },
  tabs: {
    home: 'ホーム',
    fasting: '断食',
    weight: '体重',
    wellness: 'ウェルネス',
    statistics: '統計',
    profile: 'プロフィール',
  },
  cheatMeal: 'チートミール',
  wellness: {
    todayHealth: '今日のヘルスデータ',
    sync: {
      title: 'Appleヘルスケアと同期',
      titleAndroid: 'Health Connectと同期',
      connectAppleHealth:
        'Appleヘルスケアと連携すると、アクティビティ、歩数、消費カロリーが自動で記録されます。正確なデータで食事を管理しやすくなり、目標にも早く近づけます',
      connectHealthConnect:
        'Health Connectと連携すると、アクティビティ、歩数、消費カロリーが自動で記録されます。正確なデータで食事を管理しやすくなり、目標にも早く近づけます',
      button: '許可して接続',
    },
    waterIntake: {
      title: '水分補給',
      water: '水',
      yourDailyGoal: '1日の目標',
      weSetAnIdealDaily:
        'ほとんどの大人に合う1日の目安です。医師に量を制限されている場合は、そちらを守ってください',
      todayTotal: '今日の合計：{{value}}',
      selectedDateTotal: '{{date}}の合計：{{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: '水を追加',
        description: '飲んだ量を選んで、水分補給を記録しましょう',
      },
      waterEntrySaved: '水分を記録しました',
    },
  },
  steps: '歩数',
  goalSteps: '目標：{{value}}歩',
  activity: 'アクティビティ',
  caloriesBurned: '消費カロリー',
  syncWithAppleHealthTileDescription:
    'Appleヘルスケアと同期して、アクティビティ、歩数、消費カロリーを自動で記録',
  syncWithHealthConnectTileDescription:
    'Health Connectと同期して、アクティビティ、歩数、消費カロリーを自動で記録',
  stepTrackerModal: {
    title: '歩数計',
    dailyGoal: '1日の目標',
    description: 'ほとんどの大人に合う1日の目標です。もっと少ない歩数でも、体のためになります',
    button: 'わかりました',
  },
  addActivity: {
    title: 'アクティビティの記録',
    description: '<bold>運動の種類</bold>と<bold>時間</bold>を入力してください',
    inputPlaceholder: '例：サイクリング45分',
    addActivity: 'アクティビティを追加',
    orSelectFromTheList: 'またはリストから選択',
    gptProgress: '運動量を推定し、カロリーを計算しています…',
    gptErrorTitle: '計算できませんでした',
    gptErrorDescription:
      '運動の内容がうまく伝わらなかったか、インターネット接続が不安定な可能性があります。',
    activitySaved: 'アクティビティを記録しました',
  },
  physicalActivityDurationModal: {
    description: '運動した時間を選んでください',
    hrs: '時間',
    min: '分',
  },
  activityHistory: {
    title: 'アクティビティの履歴',
    totalBurnedToday: '今日の消費合計：{{value}} kcal',
    totalBurnedOnDate: '{{date}}の消費合計：{{value}} kcal',
    today: '今日',
    steps: '歩数',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'ウォーキング',
    running: 'ランニング',
    cycling: 'サイクリング',
    elliptical: 'エリプティカル',
    traditionalStrengthTraining: '筋力トレーニング',
    swimming: '水泳',
    stairStepper: 'ステアステッパー',
    highIntensityIntervalTraining: '高強度インターバルトレーニング（HIIT）',
    jumpRope: 'なわとび',
    yoga: 'ヨガ',
    functionalStrengthTraining: '機能的筋力トレーニング',
    mixedCardio: '有酸素運動（ミックス）',
    coreTraining: '体幹トレーニング',
    indoorRowing: '室内ローイング',
    hiking: 'ハイキング',
    pilates: 'ピラティス',
    dance: 'ダンス',
  },
  appleHealthPermissionsAlert: {
    title: 'Appleヘルスケアの権限',
    description:
      'Appleヘルスケアの権限を変更するには、設定 > アプリ > ヘルスケア > データアクセスとデバイス > Dovu を開いてください',
    openSettings: '設定を開く',
  },
  healthConnectPermissionsAlert: {
    title: 'Health Connectの権限',
    description:
      '権限を変更するには、Health Connect > アプリの権限 > アプリを選択 > すべて許可 の順にタップしてください',
    openSettings: 'Health Connectを開く',
  },
  healthConnectNotInstalledAlert: {
    title: 'Health Connectが必要です',
    description:
      'アプリ間でヘルスデータを安全に共有する、Googleの公式アプリです。インストールしてから、もう一度お試しください。',
  },
  photoWeightExampleModal: {
    title: '始める前に',
    description:
      '変化がわかりやすいように、鏡に映すか誰かに頼んで、アップか全身の写真を定期的に撮りましょう',
    goodExample: '良い写真の例',
    gotIt: 'わかりました',
    badExample: '良くない写真の例',
  },
  goalEqual: '目標＝{{value}}',
  burnedKcal: '消費：{{kcal}} kcal',
  cheatMealGoal: 'チートミール！今日は目標が高めです！',
  activeCaloriesModal: {
    trackActivity: 'アクティビティを記録',
    title: 'アクティブカロリー',
    includeTheBurned:
      'アクティビティを記録すると、消費したカロリーがわかります。その分を食べたいときは、1日の上限に加えましょう。',
    thisAmountWill: 'この分が1日のカロリー上限に加わります',
    toRefuelToday:
      '今日は{{kcal}} kcalを消費しました。その分を食べられるように、1日のカロリー上限に加えました',
    addThemToYour: '今日は{{kcal}} kcalを消費しました。1日の目標に加えると、その分を食べられます',
    addBurnedCalories: '消費カロリーを加える',
    base: '基本',
    totalGoal: '目標の合計',
    burned: '消費',
    awesome: 'いいですね',
  },
};
