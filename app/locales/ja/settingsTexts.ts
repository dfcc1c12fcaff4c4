export const settingsTexts = {
  settings: {
    title: '設定',
    viewStatistics: '統計を見る',
    viewAll: 'すべて表示',
    healthData: 'ヘルスデータ',
    appSettings: 'アプリ設定',
    beginAgain: {
      title: '最初からやり直す',
      alert: {
        title: '最初からやり直しますか？',
        description:
          'これまでの進捗とすべての記録が削除され、カロリー目標を計算し直します。続けてもよろしいですか？',
        startFresh: '新しく始める',
      },
    },
    stopFastingTracker: {
      title: '断食トラッカーを停止',
      alert: {
        title: '断食トラッカーを停止しますか？',
        description: '進行中の断食プランが停止します。いつでもまた始められます',
        stopPlan: 'プランを停止',
      },
    },
    burnedCalories: {
      title: '消費カロリー',
      description: '運動で消費した分を1日の目標に加える',
    },
    metricSystem: {
      title: 'メートル法',
      switch: {
        turnOff: 'オフにするとヤード・ポンド法を使います',
        turnOn: 'オンにするとメートル法を使います',
      },
    },
    language: '言語',
    speech: '音声',
    account: 'アカウント',
    signIn: 'サインイン',
    profile: 'プロフィール',
    signOut: 'サインアウト',
    wantToSignOut: 'サインアウトしますか？',
    other: 'その他',
    rate: 'アプリを評価',
    support: 'サポートに連絡',
    termsConditions: '利用規約',
    confidentiality: 'プライバシーポリシー',
    supportError: {
      title: 'メールアプリが設定されていません',
      openMail: 'メールを開く',
    },
    calorieGoal: {
      title: 'カロリー目標',
      description: 'カロリー目標を自分で変更すると、減量や健康づくりに影響する場合があります。',
      kcalDay: 'kcal／日',
      save: '保存',
      alert: {
        title: '目標が低すぎます',
        description:
          '健康のため、1日のカロリー目標は女性は1500kcal以上、男性は1800kcal以上にしてください。続けるには、目標を高くしてください。',
        gotIt: '了解しました',
      },
      unsafe: '今の1日の目標では、体重が減りすぎてしまうかもしれません。',
      raise: '{{value}}に上げる',
      keep: '{{value}}のままにする',
    },
    fastingReminders: '断食リマインダー',
    macrosView: {
      title: 'マクロ表示',
      description: 'マスコットをタップすると、マクロの内訳が見られます',
    },
  },
  deleteAccount: {
    title: 'アカウントを削除',
    areYouSure: 'アカウントを削除してもよろしいですか？',
    intro: 'アプリ内のすべてのデータがすぐに削除され、元に戻すことはできません。',
    deviceTitle: 'この端末のデータをすべて削除しますか？',
    accountStays:
      'アカウントをお持ちの場合、アカウントは残ります。アカウントも削除するには、先にサインインしてください。',
    signedOutTitle: 'サインアウトされています',
    signedOutDescription:
      'アカウントは削除されておらず、データもすべて残っています。もう一度サインインしてから、削除してください。',
    errorTitle: 'アカウントの削除中にエラーが発生しました。',
    errorOk: 'OK',
    errorSupport: 'サポート',
    description: '写真とアカウントも削除されます。',
  },
  catReview: 'アプリをレビューしてくれる？にゃー…',
  tryNewLook: '新しい見た目を試そう！',
  customizeYourTracking: 'トラッキングをカスタマイズ',
  customizeYourTrackingFirstDescription:
    'アヒルに新しい友だちができました！ビーバー、カピバラ、パンダ、ネコ、エイリアンです。',
  customizeYourTrackingDescriptionSecond2:
    '「肉球」ボタンをタップして、お気に入りのスキンを選んでください。一緒に続けよう！',
};
