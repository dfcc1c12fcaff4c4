export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'おはようございます！🌞',
    description: 'コーヒーが温かいうちに、朝食を記録しよう。☕🍞',
  },
  gpt_breakfast_2: {
    title: '先に計画しよう！📅',
    description: '今のうちに昼食を考えよう。🥪バッグにおやつがあると安心だ。🍎',
  },
  gpt_breakfast_3: {
    title: 'おやつを持っていこう！🥜',
    description: '自販機よりナッツや果物。おやつは今決めよう。🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'まず写真、それからひと口！📸',
    description: '食べ始める前に、朝食を撮ろう。🍳',
  },
  gpt_breakfast_5: {
    title: '卵？それともオートミール？🥚',
    description: 'どちらでも記録して、腹持ちを比べてみよう。🥣',
  },
  gpt_breakfast_6: {
    title: '計画があると、朝食はもっと楽しい',
    description: '最初のひと口から最後まで、今日の食事を計画しよう。🥣🍽️',
  },
  gpt_breakfast_7: {
    title: '今夜の夕食は今から始まる',
    description: '出かける前に冷凍庫から出しておこう。🧊何にする？',
  },
  gpt_breakfast_8: {
    title: 'ゆっくりでいい。🐢',
    description: 'お腹がすいたら食べて、そのとき記録しよう。🥣',
  },
  gpt_breakfast_9: {
    title: 'おはよう、腹ぺこさん！👋',
    description: 'まず朝食を記録して、昼食はそのあと考えよう。🥗',
  },
  gpt_breakfast_10: {
    title: '今日は甘いものの気分？🍦',
    description: '今のうちに計画に入れて、気持ちよく楽しもう。😋',
  },
  gpt_breakfast_11: {
    title: '起きて、記録しよう！🌅',
    description: '朝食にかかるのは数分。記録は数秒だ。⏰✨',
  },
  gpt_breakfast_12: {
    title: '朝の心がまえ！🤙',
    description: 'お腹がすきすぎる前に、今日の食事を決めよう。🧠',
  },
  gpt_breakfast_13: {
    title: '出かける前にエネルギー補給！🚴‍♂️',
    description: 'しっかり食べた朝は、午前中ずっと元気だ。まず記録しよう。🥚',
  },
  gpt_breakfast_14: {
    title: '彩りを足そう！🌈',
    description: 'ベリー、トマト、ほうれん草で朝食はもっと良くなる。🍓',
  },
  gpt_breakfast_15: {
    title: 'たんぱく質で始めよう！🍳',
    description: '朝の卵、ヨーグルト、豆は腹持ちがいい。💪',
  },
  gpt_breakfast_16: {
    title: '今日は忙しい日！💼',
    description: '予定に流される前に、昼食を決めておこう。📌',
  },
  gpt_breakfast_17: {
    title: '午後の誘惑に勝とう！🍫',
    description: '食事を抜くと甘いものが欲しくなる。あとのおやつを決めておこう。🍐🧀',
  },
  gpt_breakfast_18: {
    title: '小さなコツを試そう！🪄✨',
    description: '食べる前に朝食を記録。小さなハックだけど、よく続く。📝👌',
  },
  gpt_breakfast_19: {
    title: 'まずは水を1杯！💧🥛',
    description: 'それから朝食、最後にさっと記録。✅',
  },
  gpt_breakfast_20: {
    title: '始めた理由を思い出そう。',
    description: '今日の食事を考えるとき、自分の「なぜ」を忘れずに。',
  },
  gpt_track_calories_1: {
    title: '小さな記録の積み重ね！🧩',
    description: '食事を記録するたびに、あなたの食べ方が少しずつ見えてくる。🔍',
  },
  gpt_track_calories_2: {
    title: 'あなたならできる！💪',
    description: '今日の食事を記録すれば、目標に1日近づく。🎯',
  },
  gpt_track_calories_3: {
    title: '一歩ずつ、1カロリーずつ。📊',
    description: '体重の目標はそうやって達成する。次の食事を記録しよう。👣',
  },
  gpt_track_calories_4: {
    title: '記録し忘れた食事がある？🤷',
    description: '今、思い出して追加しよう。だいたいでも、空白よりいい。',
  },
  gpt_track_calories_5: {
    title: '散歩に出かけよう！🚶‍♀️',
    description: '終わったら記録。ちょっとした動きも、立派な運動だ。👟',
  },
  gpt_track_calories_6: {
    title: '油もカウント！🫒',
    description: 'フライパンのひとさじも積み重なる。食事と一緒に記録しよう。🥄',
  },
  gpt_track_calories_7: {
    title: 'リズムを守ろう！🥁',
    description: '食べたらすぐ記録。そうすれば、あとで慌てない。🎶',
  },
  gpt_track_calories_8: {
    title: '完璧な日はいらない！🙂',
    description: '夕食を食べすぎても、1週間は台なしにならない。記録して次へ進もう。',
  },
  gpt_track_calories_9: {
    title: '忙しい日のハック！⚡️',
    description: 'よく食べるものを保存して、タップひとつでまた記録しよう。❤️',
  },
  gpt_track_calories_10: {
    title: 'もうここまで来た！🏔️',
    description: '統計を開いて、記録した日々を振り返ってみよう。📈',
  },
  gpt_track_calories_11: {
    title: '今夜は外食？🍝',
    description: 'ひと口目の前にお皿を撮って、あとは楽しもう。📸',
  },
  gpt_track_calories_12: {
    title: '食事日記に点数はつかない。🤝',
    description: '正直な記録がいちばん役に立つ。クッキーも書いておこう。🍪',
  },
  gpt_track_calories_13: {
    title: 'お腹がすいた？なら食べよう！🍽️',
    description: '退屈なだけなら、少し歩くほうが効く。食べたものは記録しよう。',
  },
  gpt_track_calories_14: {
    title: 'その調子で進もう！🚴‍♂️',
    description: '記録するたびに、連続記録が伸びる。🔥',
  },
  gpt_track_calories_15: {
    title: 'インスピレーションを大切に！🌈',
    description: '料理したことのない野菜を試して、できたものを記録しよう。🥦',
  },
  gpt_track_calories_16: {
    title: '厳しさより柔軟さ！🤸‍♀️',
    description: '好きなものを食べる余地を残そう。それが続けられる計画だ。🍕',
  },
  gpt_track_calories_17: {
    title: '飲み物も数えよう！🥤',
    description: 'ジュース、ラテ、ビール。忘れやすいけど、記録はすぐだ。☕',
  },
  gpt_track_calories_18: {
    title: '腹持ちのいいものを見つけよう。',
    description: '答えは記録の中にある。ここ数日を見てみよう。👀',
  },
  gpt_track_calories_19: {
    title: 'あせらず、前へ！⏳',
    description: '体重は上下するもの。大切なのは習慣だ。',
  },
  gpt_track_calories_20: {
    title: '記録もれはない？✅',
    description: '前回のあとに食べたものを足せば、今日の記録はここまで完璧。',
  },
  features_push_1: {
    title: '食事を記録する時間です 🍽️',
    description: '食べているものの写真を撮ってください - 数秒で終わります。',
  },
  features_push_1_test_has_log: {
    title: 'いいスタート 👌',
    description: '最初の食事を記録できました — 次も席に着いたら記録しましょう。',
  },
  features_push_1_test_unfinished_log: {
    title: 'あと少し 💪',
    description: '食事の記録が途中です。最後まで仕上げましょう。',
  },
  features_push_1_test_not_started_log: {
    title: 'いつでも始められます',
    description: '1食の記録だけで、プランが動き出します。',
  },
  features_push_3_test_has_log: {
    title: '習慣を続けましょう',
    description: '昨日は記録できました。今日も朝食から同じように始めましょう。',
  },
  features_push_3_test_no_logs: {
    title: '新しい日、新しいスタート 🌱',
    description: '今日の最初の食事を記録しましょう — 写真1枚で十分です。',
  },
  features_push_2: {
    title: 'あなたの体重計画ができました 🎯',
    description: 'あなただけの計画が待っています - 今すぐ見てみましょう。',
  },
  features_push_3: {
    title: '今日の分も日記に 📝',
    description: 'これまでに食べたものを、おやつも含めて記録してください。',
  },
  features_push_4: {
    title: '断食が気になりますか？ 🌙',
    description: '大部分は夜の間に終わります - タップして、自分に合うか見てみましょう。',
  },
  features_push_5: {
    title: 'あなたの皿 = 進歩 🥗',
    description: 'お皿の上のものを記録しましょう - あなたに合う食べ方がわかります。',
  },
  features_push_6: {
    title: '賢い食べ方 💡',
    description: 'あなた専用の食事のヒントが届いています - タップして読む。',
  },
  features_push_7: {
    title: '結果をもっと早く 📈',
    description: 'カロリーを追跡すれば、あなたに合う調整が早くわかります。',
  },
  features_push_8: {
    title: '体重計に乗ろう ⚖️',
    description: '毎日計測すると、増減の波から体重の流れが見えてきます。',
  },
  features_push_9: {
    title: '疲れていますか？ ⚡',
    description: '食事が原因かもしれません - 記録して確かめてください。',
  },
  features_push_10: {
    title: '今日は一歩で十分 👣',
    description: '目標へ一歩進みましょう - あなたの計画が道を示します。',
  },
  weekly_weight_push: {
    monday: {
      title: '新しい週の体重チェック ⚖️',
      description: '今日の体重を記録して、進捗を確認しましょう。',
    },
    friday: {
      title: '今週の変化を見る 📊',
      description: '今すぐ計測して、月曜日と比べましょう',
    },
  },
  easyTracking_push_1_not_logged: {
    title: '写真1枚で食事を記録',
    description: 'お皿を撮るだけ。カロリーはDovuが計算します',
  },
  easyTracking_push_1_unfinished: {
    title: 'あと少しです',
    description: '写真を撮るだけ。あとはDovuが計算します',
  },
  easyTracking_push_2_logged_yesterday: {
    title: '今日の準備はできましたか？',
    description: '朝食を撮って、今日の {{caloriesTotal}} kcal を見てみましょう',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'まずは写真1枚から📷',
    description: '朝食を撮るだけ。カロリーはDovuが計算します',
  },
  easyTracking_push_3_has_log_today: {
    title: '今日あと{{caloriesLeft}} kcal',
    description: '昼食を追加しましょう — 写真1枚で十分です',
  },
  easyTracking_push_3_no_log_today: {
    title: '今日の目標：{{caloriesTotal}} kcal',
    description: '昼食の写真1枚から始めればOKです',
  },
  easyTracking_push_4_active: {
    title: 'その調子で続けましょう',
    description: '朝食を撮って、今日の {{caloriesTotal}} kcal を確認しましょう',
  },
  easyTracking_push_4_lapsed: {
    title: '続きから始めましょう',
    description: '食事を撮って、今日の {{caloriesTotal}} kcal を確認しましょう',
  },
  easyTracking_push_4_never_logged: {
    title: '写真1枚でOK📷',
    description: '入力も検索もいりません。カロリーはDovuが計算します',
  },
  easyTracking_push_5_active: {
    title: '朝食を写真1枚で',
    description: '記録は数秒です — 撮って {{caloriesTotal}} kcal を確認しましょう',
  },
  weightLoss_push_1_not_logged: {
    title: 'プランは1食から始まります',
    description: '1食を記録して、{{goalWeight}}への一歩を踏み出しましょう',
  },
  weightLoss_push_1_unfinished: {
    title: '最初の一歩はあと半分',
    description: '食事の記録を終えて、プランをスタートしましょう',
  },
  weightLoss_push_2_logged_yesterday: {
    title: '1日近づきました',
    description: '今日の食事を記録して、{{goalWeight}}へのペースを保ちましょう',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: '今日は始めるのにいい日',
    description: '今日から記録を始めて、{{goalWeight}}を目指しましょう',
  },
  weightLoss_push_3_has_log_today: {
    title: '順調に進んでいます',
    description: '昼食を記録して、{{goalWeight}}へ進みましょう',
  },
  weightLoss_push_3_no_log_today: {
    title: '{{goalWeight}}に向けてペースをキープ',
    description: '昼食を記録して、今日の調子を見てみましょう',
  },
  weightLoss_push_4_active: {
    title: '努力は積み重なります',
    description: '今日も記録して、{{goalWeight}}へのペースを保ちましょう',
  },
  weightLoss_push_4_lapsed: {
    title: '1日抜けても大丈夫',
    description: '食事を記録して、{{goalWeight}}への道に戻りましょう',
  },
  weightLoss_push_4_never_logged: {
    title: '始めるのに必要なのは1食だけ',
    description: '1食を記録して、{{goalWeight}}へ最初の一歩を踏み出しましょう',
  },
  weightLoss_push_5_active: {
    title: '習慣が形になってきました',
    description: '記録を続けて、{{goalWeight}}を達成しましょう',
  },
  insights_push_1_not_logged: {
    title: '最初の気づきまであと1食',
    description: '1食を記録すると、Dovuがあなたの食べ方を学び始めます',
  },
  insights_push_1_unfinished: {
    title: '最初の気づきはもうすぐ',
    description: '記録を終えると、Dovuが傾向を探します',
  },
  insights_push_2_logged_yesterday: {
    title: '傾向が見えてきました',
    description: '今日の食事を記録して、続きを見てみましょう',
  },
  insights_push_2_not_logged_yesterday: {
    title: '気づきが待っています',
    description: '朝食を記録すると、Dovuが分析を始めます',
  },
  insights_push_3_has_log_today: {
    title: '今日あと{{caloriesLeft}} kcal',
    description: '昼食を記録して、1日の全体像を仕上げましょう',
  },
  insights_push_3_no_log_today: {
    title: '今日はまだ白紙です',
    description: '昼食を記録すると、Dovuがそこから学びます',
  },
  insights_push_4_active: {
    title: '2日分のデータがたまりました',
    description: '今日も記録すると、傾向がはっきりします',
  },
  insights_push_4_lapsed: {
    title: '気づきは一時停止中です',
    description: '食事を記録すると、また見られるようになります',
  },
  insights_push_4_never_logged: {
    title: '本当の食べ方、気になりますか？',
    description: '1食を記録すると、Dovuがあなたの食べ方をお伝えします',
  },
  insights_push_5_active: {
    title: '3日分の傾向がまとまりました',
    description: 'あなたの食事について、Dovuの分析結果を見てみましょう',
  },
};
