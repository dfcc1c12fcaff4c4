export const fastingTexts = {
  fasting: {
    title: '断食',
    plan: 'プラン {{value}}',
    yourFasts: '断食の記録',
    hereWillBeYourFastingHistory: '断食の履歴がここに表示されます',
    startFast: '断食を始める',
    endFast: '断食を終える',
    youFastEndsIn: '断食終了まで',
    extraFastingTime: '延長した断食時間',
    youFastedFor: '断食の経過時間',
    untilNextFasting: '次の断食まで',
    sinceLastFasting: '前回の断食から',
    timeToFast: '断食の時間',
    fastingUntil: '断食{{fastingHours}}時間、{{fastingUntil}}まで',
    fastingEnded: '断食{{fastingHours}}時間、{{fastingUntil}}に終了',
    eatingUntil: '食事{{eatingHours}}時間、{{eatingUntil}}まで',
    eatingEnded: '食事{{eatingHours}}時間、{{eatingUntil}}に終了',
    beforeYourBodySwitchesToFatBurning: '脂肪燃焼に切り替わるまで約{{hours}}時間',
    yourBodySwitchesToFatBurning: '体が脂肪燃焼に切り替わります',
    fatBurningHours: '脂肪燃焼に入って約{{hours}}時間',
    enjoyYourMealsAndStart: '食事を楽しんで、準備ができたら断食を始めましょう',
    startFastWhenYouReady: '準備ができたら断食を始めましょう',
    nowEat: '🍎 食事！',
    nowFast: '🔥 断食！',
    enableNotificationsToReachYourFastingGoals:
      '<bold>通知をオンにして</bold>、断食の目標を達成しましょう',
    fastingPlans: '断食プラン',
    modals: {
      intro: {
        title: '断食は夜に始めるのがいちばんです',
        gotIt: 'わかりました',
        description:
          '主な食事を1回抜いたら、あとは夜におまかせ。断食のいちばん長い時間は、眠っている間に過ぎていきます。',
      },
      fastingStartTime: {
        title: '最後の食事が終わると、断食が始まります',
        todayAt: '今日の{{at}}',
        anotherTime: '別の時刻',
      },
      lastEating: {
        title: '最後に食べたのはいつですか？',
        description: '次の断食の開始時刻になります',
      },
      fastingEnd: {
        title: '断食はいつ終わりましたか？',
        description: '食事時間の開始時刻になります',
        recordFast: '断食を記録',
      },
      fastingLessGoal: {
        description: 'まだ目標の時間に届いていません。',
      },
      fastingLess9: {
        description: '食事の間隔が9時間未満の場合は断食とみなされず、履歴に表示されません。',
        cancelThisFast: 'この断食を取り消す',
      },
      longFasting: {
        title: '断食時間がとても長いようです',
        description:
          '本当に{{hours}}時間も断食しましたか？これほど長い断食には、医師の管理が必要です。',
        yes: 'はい',
      },
    },
    endThisFast: 'この断食を終えますか？',
    continueFast: '断食を続ける',
    changeEndTime: '終了時刻を変更',
    totalFastingTime: '断食時間の合計',
    hrsMin: '<mono>{{hrs}}</mono>時間<mono>{{min}}</mono>分',
    fatBurnDuration: '最後の約{{hours}}<mono>{{minutes}}</mono>分は🔥脂肪燃焼',
    hrs: '<mono>{{hours}}</mono>時間',
    goalNotReached: '断食の目標には届きませんでした',
    great: 'すばらしい！',
    alert: {
      title: '食事を記録しますか？',
      description: '今は断食時間中です',
    },
    notifications: {
      fasting: {
        completeTitle: '断食時間が終わりました💯',
        completeDescription: '食事を楽しめる時間です',
      },
      eating: {
        completeTitle: '断食の時間です🔥',
        completeDescription: '断食を始めて、目標に近づきましょう',
      },
    },
    onboarding: {
      title: '間欠的断食',
      pages: {
        about: {
          title: '断食は、何を食べるかではなく、いつ食べるか',
          include: '睡眠時間も',
          sleepTime: '含みます',
          fastingPeriod: '断食時間',
          avoidConsuming: 'カロリーをとらない',
          eatingPeriod: '食事時間',
          enjoyMeals: '食事を楽しむ',
          supportedBy: '<bold>16,473</bold>人の専門家が支持',
          description: '間欠的断食は、断食する時間と食べる時間を決まったリズムで繰り返す食べ方です',
          weOffer: 'ここで紹介する内容は科学に基づき、あなたに合わせたものです',
        },
        stages: {
          title: '断食の段階',
          description: '断食中、体の状態は段階的に変わっていきます',
          '11ofFasting': '断食11〜12時間',
          transition: '断食モードへの移行',
          '12ofFasting': '断食12時間以上',
          deepFasting: '深い断食とケトーシス',
          whenTheBody: '最後の食事のブドウ糖を使い切ると、体は蓄えた脂肪を使い始めます',
          theBodyEnters:
            '体は少しずつ脂肪をケトン体に変え、エネルギーとして使い始めます。完全なケトーシスになるまでには、1日以上かかることもよくあります。',
          rememberThat:
            '各段階に入る時間は、人によって前後します。18歳未満の方、妊娠中・授乳中の方、摂食障害になったことがある方は、断食をしないでください。糖尿病の方や薬を飲んでいる方は、先に医師に相談してください。',
        },
        plans: {
          title: '断食プランを選びましょう',
          descriptionTwo: '断食のルールは、自分で決めるもの。いちばん合うものを選んでください',
          recommended: 'おすすめ',
          sixteenEight:
            'いちばん人気の、バランスのよい断食プラン。16時間断食して、8時間の間に食事をします。無理なく慣れていけるリズムです',
          fourteenTen: '14時間の断食で気軽にスタート。食事は残りの10時間に',
          twentyFour: '20時間断食。残りの4時間に1日1〜2食',
          twentyTwoTwo: '22時間断食。残りの2時間に1日1食',
        },
        schedule: {
          title: '断食スケジュール',
          fasting: '断食',
          eating: '食事',
          eatingWindowStart: '食事時間の開始',
          mostOften:
            'プランに合わせて、朝食か夕食を抜く人や、1日に1〜2食だけにする人がほとんどです。最初の食事の時刻を選ぶと、どの食事を抜くかがわかります。',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: '14時間の断食で気軽にスタート。食事は残りの10時間に',
    },
    sixteenEight: {
      description: 'いちばん人気のプラン！16時間断食して、残りの8時間に食事',
    },
    twentyFour: {
      description: '20時間断食。残りの4時間に1日1〜2食',
    },
    twentyTwoTwo: {
      description: '22時間断食。残りの2時間に1日1食',
    },
    sixOne: {
      description: '週に1日だけ断食。断食日は500kcalまで',
    },
    fiveTwo: {
      description: '週に2日断食。断食日の間は2日空けましょう。水分補給もお忘れなく',
    },
  },
};
