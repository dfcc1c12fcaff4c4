import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: '追加',
  skip: 'スキップ',
  later: 'あとで',
  height: '身長',
  nutrition: '栄養',
  yearsOld: '{{value}}歳',
  goalEqual: '目標＝{{value}}',
  burnedKcal: '消費：{{kcal}} kcal',
  cheatMealGoal: 'チートミール！今日は目標が高めです！',
  lowHealthScore: '健康スコア：低',
  mediumHealthScore: '健康スコア：中',
  highHealthScore: '健康スコア：高',
  whatsNew: '新機能',
  updateDetails: '詳細を更新',
  updateDetailsDescription:
    'もっと正確な結果にしたいですか？「詳細を更新」をタップして教えてください！',
  viewMoreDetails: '詳細をもっと見る',
  locked: 'ロック中',
  catReview: 'アプリをレビューしてくれる？にゃー…',
  tryNewLook: '新しい見た目を試そう！',
  customizeYourTracking: 'トラッキングをカスタマイズ',
  customizeYourTrackingFirstDescription:
    'アヒルに新しい友だちができました！ビーバー、カピバラ、パンダ、ネコ、エイリアンです。',
  customizeYourTrackingDescriptionSecond2:
    '「肉球」ボタンをタップして、お気に入りのスキンを選んでください。一緒に続けよう！',
  settings: {
    fastingReminders: '断食リマインダー',
    macrosView: {
      title: 'マクロ表示',
      description: 'マスコットをタップすると、マクロの内訳が見られます',
    },
  },
  deleteAccount: {
    description: '写真とアカウントも削除されます。',
  },
  onboarding: {
    goalAndFocus: '目標と重点',
    bodyData: '体のデータ',
    lifestyle: 'ライフスタイル',
    eatingHabits: '食習慣',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'ひとりで',
        withDovuDesc: 'Dovuと一緒に',
      },
      habit: {
        gotIt: 'わかりました！',
      },
      clock: {
        gotIt: 'わかりました！',
      },
      weekdays: {
        weekendCalorieGoals: '週末のカロリー目標',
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
  },
  barrierDifficulties: {
    question1: {
      test: 'テスト',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'プログラムを作成しています',
      customizingHealthPlan: '健康プランを調整中',
      applyingBmrFormula: '基礎代謝（BMR）を計算中',
      estimatingYourMetabolicAge: '代謝年齢を推定中',
      finalizingResults: '結果を仕上げています',
    },
  },
  errorBanner: {
    title: 'スキャンできませんでした',
    description: '写真のぼやけや暗さ、不安定な接続、食べ物が写っていないことなどが考えられます。',
    altDescription: 'バーコードの読み取りにくさ、不安定な接続、未登録の商品などが考えられます。',
    retry: 'もう一度試す',
    close: '閉じる',
    support: 'サポートに連絡',
  },
  screenError: {
    title: 'この画面を表示できません',
    description: '記録した内容は無事です。画面を開き直すか、ほかの画面に進んでください。',
    reopen: '開き直す',
  },
  productCancelAlert: {
    title: '記録せずに閉じますか？',
    description: 'この食べ物は、まだ今日の記録に追加されていません。',
    discard: '破棄',
    keep: '残す',
  },
  productConfirmAlert: {
    title: '食べたものは、記録しよう！',
    description: 'この食べ物を今日の記録に追加しますか？',
    yes: 'はい、記録する',
    no: '今はしない',
    dontShowAgain: '今後表示しない',
  },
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
  cameraTutorial: {
    title: 'はっきりした写真を撮る',
    description:
      'お皿の真上にスマートフォンを構え、明るい場所で、食べ物がすべて枠に入るように撮ってください',
  },
  describeFood: '食べ物を説明する',
  describeFoodDescription: '量や大きさ、材料などを入力してください',
  scan: 'スキャン',
  dailyLog: {
    logged: '記録済み：{{count}}',
    loggedFoods: '記録した食べ物',
    trackAgain: 'もう一度記録',
    hurryUp: 'おいしいものを記録しましょう！',
    timepicker: {
      title: '食事の時刻を選んでください',
      description: 'その時刻の食事として記録されます',
    },
  },
  fixScreen: {
    buttonText: '更新',
  },
  nutritionGoalsModal: {
    currentKcal: '現在：{{totalCalories}} kcal',
  },
  tabs: {
    statistics: '統計',
    profile: 'プロフィール',
  },
  statistics: {
    yourStatsWillShow: '統計がここに表示されます',
    trackYourFirstFood: '最初の食事を記録すると、進捗がわかります',
  },
  wellness: {
    sync: {
      button: '許可して接続',
    },
  },
  streak: {
    notifications: {
      title: 'チャレンジ{{dayNumber}}日目です！',
      body: '今日の食事を記録して、連続記録を伸ばしましょう',
    },
  },
  newYearChallenge: {
    day7Badge: '7日連続バッジ',
  },
  mealEdit: {
    continue: '続ける',
    done: '完了',
  },
  mealPlan: {
    activeTitle: 'あなたの食事プラン',
    logMeal: '{{name}}を記録',
  },
  photoWeightExampleModal: {
    badExample: '良くない写真の例',
  },
};
