import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: '食事プラン',
    title: 'プランができました！',
    startPlan: 'プランを始める',
    regenerate: 'プランを作り直す',
    regenerationsLeft: '（残り{{count}}回）',
    nextPlanNotice: '次のプランは{{date}}に届きます',
    forecast: {
      loss: '今週の減量見込み：約{{value}} {{unit}}',
      gain: '今週の増量見込み：約{{value}} {{unit}}',
    },
    slots: {
      breakfast: '朝食',
      lunch: '昼食',
      dinner: '夕食',
      snack: 'おやつ',
    },
    kcalTime: '{{kcal}} kcal • {{min}}分',
    swap: 'ほかの食事に替える',
    caloriesAndMacros: 'カロリーとマクロ',
    ingredients: '材料',
    instructions: '作り方',
    prepTime: '調理時間：{{count}}分',
    toTaste: 'お好みで',
    banner: {
      title: '食事プラン',
      promoTitle: 'あなた専用の食事プランができました！',
      getPlan: 'プランを見る',
      open: '食事プランを開く',
      dayComplete: '今日の分は完了',
      dayCompleteDescription: '今日の食事はすべて記録しました',
    },
    push: {
      breakfast: 'おはようございます！今日の朝食は「{{name}}」です',
      lunch: '昼食の時間です！今日は「{{name}}」。記録もお忘れなく 🍽️',
      dinner: '今日の夕食は「{{name}}」。どんな1日でしたか？',
      comeBack: '食事プランが待っています',
      planEnding: '新しいプランができました！今週の食事を見てみましょう',
    },
  },
  yoga: {
    slimmingYoga: 'シェイプアップヨガ',
    warmUpsAndBreathing: 'ウォームアップと呼吸',
    couplesForYou: 'おすすめのコース',
    min: '{{value}}分',
    minBurnKcal: '{{time}}分 • {{kcalValue}} kcal消費',
    expectedResult: '期待できる効果',
    startTraining: 'トレーニングを始める',
    exerciseList: 'エクササイズ一覧',
    fullScreen: '動画は全画面のほうが見やすくなります',
    gotIt: 'わかりました',
    alert: {
      title: '練習を終えますか？',
      description: 'コースはまだ途中です。',
      no: 'いいえ、戻る',
      yes: 'はい、終了する',
    },
    warmUp: {
      title: 'ウォームアップ',
      subtitle: '体を温めるプログラム',
      description:
        '全身をやさしく目覚めさせます。ゆっくり伸ばしたり曲げたりして筋肉をほぐし、リンパの流れと代謝を促します。朝や、長めの練習の前にどうぞ。',
      results: {
        1: '筋肉を温めます。',
        2: 'リンパの流れを促します。',
      },
    },
    uddiyanaBandha: {
      title: 'ウディヤナ・バンダ',
      subtitle: 'お腹の引き上げと呼吸法',
      description:
        'ハタヨガに伝わる呼吸法です。息を吐き切って止め、お腹を肋骨の下へ引き込むように引き上げます。空腹のときに行い、苦しくなったらやめましょう。妊娠中の方や、高血圧、心臓病、潰瘍、緑内障、ヘルニアのある方は行わないでください。',
      results: {
        1: '腹部の内臓をマッサージします。',
        2: '腹部の血行を促します。',
        3: '腹壁を引き締めます。',
      },
    },
    agilityAndLightness: {
      title: 'しなやかさと軽さ',
      subtitle: '全身の筋肉を鍛えて、すっきり',
      description:
        '背骨をあらゆる方向に動かす、流れるような動きです。背中、肩、腰まわりを鍛え、リンパの流れを保って、体を軽くします。呼吸を整えながら、ポーズを次へつなげましょう。',
      results: {
        1: '背骨の可動域を広げます。',
        2: '体幹、背中、肩まわり、腰まわりの筋肉を鍛えます。',
      },
    },
    strengthAndFlexibility: {
      title: '強さと柔軟性',
      subtitle: '筋肉を鍛えて強くする',
      description:
        'ポーズを長めに保って力をつけ、合間のストレッチで体をしなやかに保ちます。道具なしで体幹、背中、脚を鍛えられます。つらいときは、やさしいポーズに替えてください。',
      results: {
        1: '体幹の筋肉を鍛えます。',
        2: '背骨の柔軟性を高めます。',
        3: '全身の筋肉を整えます。',
      },
    },
    toneAndBalance: {
      title: '引き締めとバランス',
      subtitle: '体の連動性を高め、引き締める',
      description:
        '落ち着きと一点を見つめる視線が大切な、立ちポーズの練習です。足、脚、お腹の小さな筋肉が連動し、全身が引き締まります。ふらつくのも練習のうちです。',
      results: {
        1: 'バランスと体の連動性を高めます。',
        2: '全身の筋肉を引き締めます。',
        3: '腹筋と背筋を鍛えます。',
      },
    },
    balanceAndEndurance: {
      title: 'バランスと持久力',
      subtitle: '筋肉を鍛え、持久力を高める',
      description:
        'いちばん手ごわいコースです。バランスとランジを短い休みで続け、持久力をつけ、股関節を開き、代謝を上げます。ゆっくり呼吸を続ければ、体はついてきます。',
      results: {
        1: 'スタミナをつけます。',
        2: 'バランスと体の連動性を高めます。',
        3: '全身を引き締めます。',
        4: '股関節の可動域を広げます。',
      },
    },
  },
  statistics: {
    title: '統計',
    daysOfTracking: 'カロリーを記録した日数',
    daysWithGoal: '目標を達成した日数',
    currentStreak: '現在の連続記録',
    longestStreak: '最長の連続記録',
    dailyCalorieIntake: '1日の摂取カロリー',
    kcal: '（kcal）',
    activityCaloriesBurned: 'アクティビティの消費カロリー',
    dailyWaterIntake: '1日の水分摂取量',
    waterGoal: '水分目標',
    trackWater: '水分を記録',
    trackYourFirstWater: '最初の水分補給を記録すると、進捗がわかります',
    trackActivity: 'アクティビティを記録',
    trackActivityDescription: '最初のアクティビティを記録すると、進捗がわかります',
    streaks: {
      title: '連続記録',
      modal: {
        title1: '連続記録とは？',
        title2: 'なぜ連続記録が大切？',
        title3: '連続記録の仕組みは？',
        description1:
          '連続記録は、食事を毎日続けて記録した日数です。0から始まり、食事を記録した日ごとに1日ずつ伸びます。',
        description2:
          '連続記録は習慣づくりを助けます。しばらくすると、記録するのが当たり前になります。',
        description3_1: '最初の食べ物を記録すると、連続記録が始まります。',
        description3_2: '写真1枚で十分。食事を撮れば、その日は記録した日になります。',
        description3_3: '記録した日ごとに1日伸びます。1日でも抜けると、0に戻ります。',
        description3_4: '忘れた日も、あとから記録すれば連続記録は続きます。',
      },
    },
  },
  streak: {
    title: '日連続',
    titleForOneDay: '日連続',
    description: 'すばらしい！毎日の積み重ねが目標につながります！',
    descriptionForZero: 'ここからがスタートです！',
    takeALook: '見てみる',
    yourReward: 'ごほうび',
    rewardSkin: '7日連続でウサギのスキン',
    gotIt: 'わかりました',
  },
  newYearChallenge: {
    dayOneLoggingBadge: '1日目の記録バッジ',
    sevenDayStreakBadge: '7日連続バッジ',
    lastBadge: '最新のバッジ',
    specialBadge: '特別バッジ',
    infoDescription: '7日連続で食事を記録すると、この特別バッジがもらえます！',
    newBadgeEarned: '新しいバッジを獲得',
    oneDayDescription:
      'すごい！1日目の記録バッジを獲得しました。7日連続を達成すると、次の特別バッジがもらえます！',
    completedDescription:
      'すばらしい！7日連続バッジを獲得しました。成果をシェアして、この習慣を続けましょう！',
    oneDayModalDescription: 'Dovuで最初の食事を記録して獲得したバッジです',
    sevenDayModalDescription: '7日連続の記録で獲得したバッジです',
  },
  nutritionGoals: '栄養目標',
  foodPreferences: {
    title: '食の好み',
    eatingStyle: {
      title: '食事スタイル',
      whatsYourEatingStyle: '食事スタイルは？',
      Everything: '何でも食べる',
      Pescatarian: 'ペスカタリアン',
      Vegetarian: 'ベジタリアン',
      Vegan: 'ヴィーガン',
    },
    allergies: {
      title: 'アレルギーと不耐症',
      anyAllergies: 'アレルギーや不耐症はありますか？',
      selectAllThatApply: '当てはまるものをすべて選択',
      Lactose: '乳糖',
      Gluten: 'グルテン',
      Nuts: 'ナッツ・ピーナッツ',
      none: 'なし',
    },
  },
  nutritionGoalsModal: {
    title: 'マクロ栄養素',
    total: '合計',
    mustEqual100: '合計100%にしてください',
    calorieGoal: 'カロリー目標',
    updatedCalorieGoal: '新しいカロリー目標',
    defaultGoal: '標準の目標：{{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: '保存',
  },
  notifications: {
    title: '通知',
  },
  minKcal: '{{min}}分 • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: '最新版が出ました',
      description: '改善と新機能で、もっと快適になりました',
    },
    hard: {
      title: 'アプリを更新してください',
      description: '安全性と性能を高めるため、更新が必要です',
    },
    buttonTitle: '今すぐ更新',
  },
  socialPromise: {
    promiseYourself: '自分と約束しよう',
    pledge: '目標体重になるまで、カロリーの記録を続けることを誓います',
    holdToConfirm: '長押しで約束する',
  },
};
