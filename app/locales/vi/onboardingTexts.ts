export const onboardingTexts = {
  onboarding: {
    next: 'Tiếp theo',
    skip: 'Bỏ qua',
    pagesUpdated: {
      intro: {
        title: 'Dovu Nutrition Tracker',
        description: 'Chụp bữa ăn của bạn, calo và macro được ghi lại ngay lập tức.',
        subDescription: 'Không cần nhập tay!',
        thatGood: 'Tuyệt quá!',
        alreadyHaveAccount: 'Đã có tài khoản?',
        signIn: 'Đăng nhập',
      },
      gender: {
        title: 'Chọn giới tính của bạn',
        description: 'Thông tin này giúp chúng tôi ước tính nhu cầu calo chính xác hơn',
        male: 'Nam',
        female: 'Nữ',
        preferNotToAnswer: 'Không muốn trả lời',
      },
      activityLevel: {
        title: 'Một ngày bình thường bạn vận động thế nào?',
        description: 'Nhờ vậy chúng tôi ước tính được lượng calo cơ thể bạn đốt mỗi ngày',
        sedentary: {
          title: 'Chủ yếu ngồi',
          description: 'Làm việc tại bàn, ít đi lại',
        },
        lowActive: {
          title: 'Vận động nhẹ',
          description: 'Đi bộ đôi chút, mua sắm, việc nhà',
        },
        active: {
          title: 'Năng động',
          description: 'Đứng hoặc đi lại gần như cả ngày',
        },
        veryActive: {
          title: 'Rất năng động',
          description: 'Lao động chân tay hoặc tập nặng mỗi ngày',
        },
      },
      before: {
        title: 'Bạn đã bao giờ theo dõi calo chưa?',
        tried: 'Rồi, tôi từng thử',
        never: 'Chưa, chưa bao giờ',
        stillDoing: 'Có, tôi đang làm',
      },
      goal: {
        title: 'Mục tiêu chính của bạn là gì?',
        loseWeight: 'Giảm cân',
        maintainCurrentWeight: 'Duy trì cân nặng',
        gainWeight: 'Tăng cân',
      },
      motivation: {
        title: 'Bạn muốn cải thiện điều gì?',
        lookBetter: 'Trông đẹp hơn',
        feelMoreConfident: 'Tự tin hơn',
        improveOverallHealth: 'Khỏe mạnh hơn nói chung',
        haveMoreEnergy: 'Nhiều năng lượng hơn',
        reduceStress: 'Giảm căng thẳng',
        supportMyImmuneHealth: 'Tăng sức đề kháng',
        improveFocusAndClarity: 'Tập trung và minh mẫn hơn',
        detoxAndReset: 'Thanh lọc và làm mới cơ thể',
        prepareForSpecialEvent: 'Chuẩn bị cho một dịp đặc biệt',
      },
      weAreHere: {
        title: 'Chúng tôi luôn bên bạn!',
        soundsGreat: 'Nghe hay đấy',
        description:
          'Có ngày dễ dàng, có ngày không. Chúng tôi đồng hành cùng bạn trong cả hai, cho đến khi bạn đạt mục tiêu.',
      },
      longTerm: {
        title: 'Dovu mang lại hiệu quả lâu dài',
        subDescription: '80% người dùng Dovu vẫn giữ vững tiến độ sau 6 tháng',
      },
      birthday: {
        title: 'Bạn sinh năm nào?',
        description: 'Tuổi của bạn giúp chúng tôi điều chỉnh kế hoạch nhịn ăn dành riêng cho bạn',
      },
      units: {
        title: 'Bạn dùng đơn vị nào?',
        description: 'Hệ đo lường bạn chọn sẽ áp dụng cho mọi số đo trong ứng dụng',
        metric: 'Hệ mét (m, kg, ml)',
        imperial: 'Hệ Anh (ft, lb, fl oz)',
      },
      height: {
        title: 'Bạn cao bao nhiêu?',
        description: 'Con số gần đúng là đủ',
      },
      weight: {
        title: 'Bạn nặng bao nhiêu?',
        description: 'Con số gần đúng là đủ',
      },
      targetWeight: {
        title: 'Nhập cân nặng mục tiêu của bạn',
        description: 'Nhờ vậy bạn dễ theo dõi tiến độ hơn',
      },
      greatGoal: {
        titles: {
          loseWeight:
            'Giảm <highlight>{{value}}</highlight> là mục tiêu thực tế — và dễ hơn bạn nghĩ',
          gainWeight:
            'Tăng <highlight>{{value}}</highlight> là mục tiêu thực tế — và dễ hơn bạn nghĩ',
          maintainCurrentWeight: 'Duy trì <highlight>{{value}}</highlight> dễ hơn bạn nghĩ',
        },
        description:
          '92% người dùng nói rằng họ thấy rõ tiến bộ cùng Dovu và kết quả được giữ lâu dài',
        imReadyToStart: 'Tôi sẵn sàng bắt đầu',
      },
      workouts: {
        title: 'Bạn tập luyện thường xuyên thế nào?',
        description: 'Nhờ vậy chúng tôi tính nhu cầu calo hằng ngày của bạn chính xác hơn',
        regularly: {
          title: 'Đều đặn',
          description: '3–5 lần/tuần hoặc hơn',
        },
        sometimes: {
          title: 'Thỉnh thoảng',
          description: '1–2 lần/tuần',
        },
        rarelyOrNever: {
          title: 'Hiếm khi hoặc không bao giờ',
          description: 'Ít hơn 1 lần/tuần',
        },
      },
      speed: {
        titles: {
          default: 'Bạn muốn đạt mục tiêu nhanh đến đâu?',
          maintainCurrentWeight: 'Cân nặng dao động là chuyện tự nhiên',
        },
        sliderTitles: {
          loseWeight: 'Tốc độ giảm cân mỗi tuần',
          gainWeight: 'Tốc độ tăng cân mỗi tuần',
        },
        slow: 'Chậm',
        recommended: 'Khuyến nghị',
        optimal: 'Tối ưu',
        fast: 'Nhanh',
        dangerous: 'Nguy hiểm',
        notes: {
          loseWeight: 'Giảm {{value}}/tuần là mức an toàn và bền vững với hầu hết mọi người',
          gainWeight:
            'Tăng cân nhanh ({{value}}/tuần) có thể sớm cho kết quả, nhưng dễ làm tăng mỡ cơ thể',
          maintainCurrentWeight:
            'Cân nặng có thể chênh {{value}} trong tuần. Với người khỏe mạnh, điều này là bình thường và không có nghĩa là bạn tăng hay giảm mỡ',
        },
      },
      addCalories: {
        title: 'Có nên điều chỉnh calo khi bạn tập luyện không?',
        description: 'Nhờ vậy bạn không ăn quá ít vào những ngày vận động nhiều',
      },
      looseTwice: {
        titles: {
          loseWeight: 'Có người đồng hành, ta giảm cân nhiều hơn là tự làm một mình',
          gainWeight: 'Có người đồng hành, ta tăng cân nhiều hơn là tự làm một mình',
          maintainCurrentWeight: 'Có người đồng hành, giữ cân dễ gấp đôi so với tự làm một mình',
        },
        description:
          'Các thành viên cho biết ứng dụng đã giúp họ đạt mục tiêu giảm cân và giữ được lâu dài.',
        note: 'Dovu giúp bạn theo một kế hoạch và kiên trì với nó',
        goingSoloDesc: 'Tự làm một mình',
        withDovuDesc: 'Cùng Dovu',
      },
      trackNutrition: {
        title: 'Bạn muốn kiên trì đến mức nào?',
        description: 'Chuỗi ngày ngắn cũng tạo nên thói quen bền vững',
        days50: {
          title: '50 ngày liên tiếp',
          description: 'Xuất sắc',
        },
        days30: {
          title: '30 ngày liên tiếp',
          description: 'Phi thường',
        },
        days14: {
          title: '14 ngày liên tiếp',
          descriptionUpd: 'Tuyệt vời',
        },
        days7: {
          title: '7 ngày liên tiếp',
          description: 'Tốt',
        },
      },
      habit: {
        title: 'Kiên trì tạo nên thói quen',
        description:
          'Chọn một thời điểm để ghi và giữ đều mỗi ngày. Chẳng bao lâu, việc này sẽ quen như đánh răng.',
        gotIt: 'Đã hiểu!',
      },
      trackMeals: {
        title: 'Bạn định theo dõi bữa ăn thế nào?',
        everyMeal: {
          title: 'Mọi bữa ăn',
          description: 'Kể cả đồ ăn vặt và đồ uống',
        },
        onlyMainMeals: {
          title: 'Chỉ các bữa chính',
          description: 'Bữa sáng, bữa trưa và bữa tối',
        },
        whenIRemember: {
          title: 'Khi nào tôi nhớ ra',
          description: 'Một hai lời nhắc sẽ giúp ích',
        },
        occasionally: {
          title: 'Thỉnh thoảng',
          description: 'Chỉ để xem qua đôi lúc',
        },
      },
      ultimateChoice: {
        title: 'Hơn <highlight>200 TRIỆU</highlight> lượt ghi món ăn tạo nên sức mạnh của Dovu AI',
        description: 'Dữ liệu thật của người dùng giúp Dovu ước tính calo chính xác đến 92%',
      },
      badEatingHabits: {
        title: 'Bạn muốn cải thiện những thói quen nào?',
        iLoveChocolateAndCandy: 'Tôi mê sô cô la và kẹo',
        sodaIsMyBestFriend: 'Nước ngọt là bạn thân của tôi',
        iConsumeALotOfSaltyFood: 'Tôi ăn nhiều đồ mặn',
        imAMidnightSnacker: 'Tôi hay ăn vặt lúc nửa đêm',
        junkFoodIsMyGuiltyPleasure: 'Tôi khó cưỡng đồ ăn nhanh',
        iEatWheneverIFeelBad: 'Tôi ăn mỗi khi thấy buồn',
        iTendToOvereat: 'Tôi thường ăn quá nhiều',
        iWantsSayNoToADrink: 'Tôi khó từ chối một ly rượu bia',
        noneOfTheAbove: 'Không có mục nào ở trên',
      },
      dietType: {
        title: 'Bạn theo chế độ ăn nào?',
        description: 'Chúng tôi dựa vào đây để điều chỉnh kế hoạch riêng của bạn',
        balanced: {
          title: 'Cân bằng',
          description: 'Mỗi thứ một chút, không kiêng món nào',
        },
        lowCarb: {
          title: 'Ít carb',
          description: 'Ít bánh mì, mì ống và đường hơn',
        },
        keto: {
          title: 'Keto',
          description: 'Gần như không carb, nhiều chất béo',
        },
        highProtein: {
          title: 'Nhiều protein',
          description: 'Nhiều thịt, cá, trứng và đậu hơn',
        },
        lowFat: {
          title: 'Ít chất béo',
          description: 'Món ít mỡ, ít dầu và bơ',
        },
        vegetarian: {
          title: 'Ăn chay',
          description: 'Không thịt, không cá',
        },
        balancedDescription: 'Dễ duy trì, ở nhà cũng như khi ăn ngoài',
        lowCarbDescription: 'Năng lượng ổn định, ít đồ ngọt và tinh bột hơn',
        ketoDescription: 'Kế hoạch nghiêm ngặt cho người không thèm bánh mì',
        highProteinDescription: 'No lâu hơn và tốt cho cơ bắp',
        lowFatDescription: 'Bữa ăn nhẹ hơn, khẩu phần lớn hơn',
      },
      dietaryRestriction: {
        title: 'Bạn có kiêng món gì mà chúng tôi nên biết không?',
        lactoseFree: 'Không lactose',
        sugarFree: 'Không đường',
        glutenFree: 'Không gluten',
        nutFree: 'Không hạt vỏ cứng, đậu phộng',
        none: 'Không',
      },
      clock: {
        title: 'Ăn thế nào cũng quan trọng như ăn khi nào',
        description: 'Giờ ăn đều đặn giúp bạn ngồi vào bàn khi vừa đói, chứ không đói lả.',
        gotIt: 'Đã hiểu!',
      },
      countMeals: {
        title: 'Bạn ăn mấy bữa một ngày?',
      },
      fasting: {
        title: 'Bạn đã thử nhịn ăn gián đoạn chưa?',
        yeahIMDoingItNow: 'Rồi, tôi đang thực hiện',
        yeahTriedItButNotAnymore: 'Rồi, nhưng giờ không làm nữa',
        noButSoundsCool: 'Chưa, nhưng nghe thú vị đấy',
        nopeNoIdeaWhatThatIs: 'Chưa, tôi không biết đó là gì',
        nopeAndIMNotInterested: 'Chưa, và tôi không quan tâm',
      },
      mealRouting: {
        title: 'Bạn thường ăn bữa đầu tiên và bữa cuối cùng trong ngày lúc mấy giờ?',
        firstMeal: 'Bữa đầu tiên',
        lastMeal: 'Bữa cuối cùng',
      },
      where: {
        title: 'Bạn có ăn ngoài không?',
        onlyAtHome: 'Chỉ ăn ở nhà',
        sometimes: 'Thỉnh thoảng',
        often: 'Thường xuyên',
      },
      notification: {
        title: 'Đạt mục tiêu nhanh và dễ dàng hơn 🚀',
        allowNotifications: 'Cho phép thông báo',
        description:
          'Chỉ cần một lời nhắc ngắn vào giờ ăn là bạn sẽ ghi đều đặn. Hãy bật lời nhắc, chúng tôi sẽ gửi cho bạn.',
      },
      magic: {
        title: 'Đang thiết kế chương trình của bạn',
        customizingHealthPlan: 'Đang điều chỉnh kế hoạch sức khỏe',
        applyingBmrFormula: 'Đang áp dụng công thức BMR',
        estimatingYourMetabolicAge: 'Đang ước tính tuổi trao đổi chất của bạn',
        finalizingResults: 'Đang hoàn thiện kết quả',
      },
      personalPlan: {
        title: 'Chúc mừng bạn!',
        description: 'Kế hoạch sức khỏe riêng của bạn đã sẵn sàng!',
        youCanReach: 'Bạn có thể',
        reachDate: 'Đạt {{value}} trước {{date}}!',
        kcalDay: 'kcal/ngày',
        carbsPercent: 'Tinh bột ({{value}}%)',
        proteinPercent: 'Đạm ({{value}}%)',
        fatPercent: 'Chất béo ({{value}}%)',
        youCanEditThisAnytime: 'Bạn có thể thay đổi bất cứ lúc nào',
        howToReachYourGoals: 'Cách đạt mục tiêu của bạn',
        howToKeepYourWeight: 'Cách duy trì cân nặng của bạn',
        youSeePositiveEffects: 'Bạn sẽ sớm thấy những thay đổi tích cực về sức khỏe',
        letsGetStarted: 'Bắt đầu thôi!',
        trackYourFood: 'Theo dõi món ăn — biến việc này thành thói quen',
        followYourDailyCalorieRecommendation: 'Theo mức calo khuyến nghị hằng ngày',
        balanceYourCarbs: 'Cân bằng tinh bột, đạm và chất béo',
        reducedRiskOfDiabetes:
          'Ăn uống lành mạnh và vận động nhiều hơn có thể giảm nguy cơ tiểu đường tuýp 2',
      },
      cheatMeal: {
        title: 'Bạn muốn ăn nhiều hơn một chút vào cuối tuần?',
        description:
          'Đôi khi một “cheat meal” cuối tuần giúp bạn dễ theo đuổi mục tiêu hơn. Chỉ là gợi ý thôi <bold>— kế hoạch của bạn, luật của bạn!</bold>',
        saturdaysSundays: 'Có, vào Thứ Bảy và Chủ Nhật',
        fridaysSaturdaysSundays: 'Có, vào Thứ Sáu, Thứ Bảy và Chủ Nhật',
        fridaysSaturdays: 'Có, vào Thứ Sáu và Thứ Bảy',
        noIdRatherNot: 'Không, tôi không muốn',
        notSureMaybe: 'Chưa chắc, có thể',
      },
      weekdays: {
        title: 'Đừng lo, chúng tôi sẽ giúp bạn đi đúng hướng!',
        description:
          'Cuối tuần, mục tiêu calo của bạn sẽ cao hơn nếu kế hoạch cho phép, nên hãy tận hưởng ngày nghỉ nhé! Khi đó, việc giảm cân sẽ mất nhiều thời gian hơn.',
        keepingDescription:
          'Nếu kế hoạch cho phép, mục tiêu calo của bạn sẽ cao hơn vào cuối tuần và thấp hơn một chút vào các ngày khác. Hãy tận hưởng ngày nghỉ nhé!',
        gainingDescription:
          'Cuối tuần, mục tiêu calo của bạn sẽ cao hơn, nên hãy tận hưởng ngày nghỉ nhé!',
        cool: 'Hay quá',
        weekendCalorieGoals: 'Mục tiêu calo cuối tuần',
      },
      review: {
        title: 'Gửi chúng tôi chút yêu thương',
        appRatingBadge: {
          title: 'Điểm đánh giá chung trên cửa hàng',
          description: '100k+ lượt đánh giá',
        },
        subtitle: 'Dovu dành cho những người như bạn',
        description: 'Được hơn 3.000.000+ người dùng tin chọn',
        textOne:
          'Trước đây tôi luôn bỏ nhật ký ăn uống sau ba ngày. Giờ chỉ cần chụp một tấm 📸 là bữa trưa đã được ghi! Không cân, không tìm kiếm. Tôi nghiện rồi!',
        textTwo:
          'Dovu nhận ra cả món hầm của bà tôi qua ảnh! Thỉnh thoảng tôi sửa một nguyên liệu, thế là xong. Giờ cả nhà tôi đều dùng.',
        textThree:
          'Tôi chụp đĩa ăn trước miếng đầu tiên—chỉ vậy thôi! Mất vài giây. Cuối cùng tôi cũng biết mình ăn gì.',
        authorOne: 'Marta',
        authorTwo: 'Jonas',
        authorThree: 'Leila',
      },
      fiberIntakeFrequency: {
        title: 'Tuần trước bạn ăn món giàu chất xơ thường xuyên thế nào?',
        everyDay: 'Mỗi ngày',
        aFewTimes: 'Vài lần',
        rarely: 'Hiếm khi',
        hardToRemember: 'Khó nhớ lắm',
      },
      energyDipsFrequency: {
        title: 'Bạn có hay bị tụt năng lượng không?',
        daily: 'Hằng ngày',
        fewTimesWeek: 'Vài lần/tuần',
        rarely: 'Hiếm khi',
        notSure: 'Không chắc',
      },
      wakeRested: {
        title: 'Bạn có thấy khỏe khoắn khi thức dậy không?',
        almostAlways: 'Hầu như luôn luôn',
        often: 'Thường xuyên',
        sometimes: 'Thỉnh thoảng',
        rarely: 'Hiếm khi',
        never: 'Không bao giờ',
      },
      dietAffectsSleep: {
        title: 'Chế độ ăn có ảnh hưởng đến giấc ngủ của bạn không?',
        yes: 'Có',
        sometimes: 'Thỉnh thoảng',
        no: 'Không',
        dontKnow: 'Tôi không biết',
      },
      goalApproach: {
        title: 'Bạn muốn đạt mục tiêu theo cách nào?',
        onMyOwn: 'Tự mình',
        withPartner: 'Cùng một người bạn đồng hành',
        inGroup: 'Cùng một nhóm',
        notSureYet: 'Chưa chắc',
      },
      healthData: {
        button: 'Bật đồng bộ',
        later: 'Để sau',
        descriptionAndroid:
          'Kết nối Health Connect để tự động theo dõi hoạt động, số bước và calo đã đốt — nhờ vậy dữ liệu chính xác, bạn kiểm soát ăn uống tốt hơn và đạt mục tiêu nhanh hơn',
      },
      healthConditions: {
        title: 'Bạn có tình trạng nào sau đây không?',
        description: 'Nếu có, hãy cho bác sĩ xem kế hoạch của bạn trước khi bắt đầu',
        depression: 'Trầm cảm / lo âu',
        highBloodPressure: 'Huyết áp cao',
        highCholesterol: 'Cholesterol cao',
        heartDesease: 'Bệnh tim',
        other: 'Khác',
        noneOfTheAbove: 'Không có mục nào ở trên',
      },
      diabetes: {
        title: 'Bạn đã từng được chẩn đoán mắc tiểu đường chưa?',
        type1: 'Tuýp 1',
        type2: 'Tuýp 2',
        preDiabetes: 'Tiền tiểu đường',
        no: 'Chưa',
      },
      weightLossMedication: {
        title: 'Bạn có đang dùng thuốc giảm cân không?',
        description: 'Ví dụ: Ozempic, Wegovy hoặc tương tự',
        yes: 'Có',
        no: 'Không',
        consideringIt: 'Đang cân nhắc',
      },
      eatingDisorder: {
        title: 'Hiện bạn có được chẩn đoán mắc chứng rối loạn ăn uống không?',
        description: 'Bao gồm cuồng ăn, chán ăn tâm thần hoặc tương tự',
        yes: 'Có',
        no: 'Không',
      },
      empathy: {
        title: 'Cảm ơn bạn đã chia sẻ',
        description:
          'Kế hoạch được lập theo cơ thể và mục tiêu của bạn; hãy cho cả bác sĩ xem nữa. Dovu sẽ giúp bạn xây dựng những thói quen lành mạnh hơn, từng bữa một.',
      },
      camera: {
        note: 'Đặt cả đĩa ăn vào trong khung',
      },
      logFirstMeal: {
        title: 'Bắt đầu hành trình của bạn!\n<green>Ghi bữa ăn đầu tiên!</green>',
        description: 'Chụp bất cứ món gì bạn ăn tiếp theo. Dovu sẽ tính giúp bạn.',
        addFirstMeal: 'Thêm bữa ăn đầu tiên',
      },
      magicPhotoWaiting: {
        title: 'Chờ một chút nhé',
        settingThingsInMotion: 'Mọi thứ đang khởi động',
        adjustingThePlan: 'Điều chỉnh kế hoạch',
        gettingDovuReadyForYou: 'Đang chuẩn bị Dovu cho bạn',
      },
    },
    mini: {
      intro: {
        title: 'Bạn đã vào rồi!\nGiờ hãy hoàn tất kế hoạch của bạn',
        description: 'Chúng tôi cần thêm vài thông tin để thiết lập hồ sơ của bạn',
      },
    },
    experiments: {
      aiSkan: {
        intro: {
          title: 'Camera của bạn giờ là trợ lý dinh dưỡng',
        },
        longTerm: {
          title: 'Quên việc đếm thủ công đi.\nChỉ cần chụp bữa ăn.',
          description:
            'Không còn cân đo, tìm kiếm hay gõ chữ — Dovu ghi calo và macro từ một bức ảnh duy nhất',
        },
        unhealthyHealthy: {
          title: '“Không lành mạnh” không phải lúc nào cũng nhiều calo hơn',
          description:
            'Dovu cho thấy món ăn của bạn thật sự có gì — để bạn vẫn được ăn những món tưởng phải từ bỏ',
        },
        weAreHere: {
          title: 'người dùng Dovu vẫn đi đúng hướng sau sáu tháng',
          footnote: 'Theo khảo sát người dùng Dovu, 2026',
        },
      },
    },
    goalAndFocus: 'Mục tiêu & trọng tâm',
    bodyData: 'Dữ liệu cơ thể',
    lifestyle: 'Lối sống',
    eatingHabits: 'Thói quen ăn uống',
  },
  gotIt: 'Đã hiểu',
  custom: 'Tùy chỉnh',
  barrierDifficulties: {
    question1: {
      title: 'Với bạn, điều gì khó nhất khi ăn uống lành mạnh?',
      foodCravings: 'Cơn thèm ăn',
      lateNightSnacking: 'Ăn vặt đêm khuya',
      unhealthyHabits: 'Thói quen không lành mạnh',
      test: 'Kiểm tra',
    },
    question2: {
      title: 'Điều gì khiến bạn khó kiên trì nhất?',
      busySchedule: 'Lịch trình bận rộn',
      tooManyRestrictions: 'Quá nhiều điều phải kiêng',
      lackOfSupport: 'Thiếu sự ủng hộ',
    },
    question3: {
      title: 'Thử thách lớn nhất của bạn là gì?',
      lackOfTime: 'Không đủ thời gian',
      cravings: 'Cơn thèm ăn',
      stayingConsistent: 'Giữ sự kiên trì',
    },
  },
  badEatingHabitsHabits: {
    question1: {
      title: 'Bạn khó cắt giảm món ngọt nào nhất?',
      sodaOrSweetDrinks: 'Nước ngọt hoặc đồ uống có đường',
      junkFoodSnacks: 'Đồ ăn vặt không lành mạnh',
      chocolateAndCandy: 'Sô cô la và kẹo',
    },
    question2: {
      title: 'Thói quen nào giống bạn nhất?',
      saltySnackCravings: 'Thèm đồ ăn vặt mặn',
      lateNightSnacking: 'Ăn vặt đêm khuya',
      eatingWhenStressed: 'Ăn khi căng thẳng',
    },
    question3: {
      title: 'Điều gì hay xảy ra với bạn nhất?',
      tendToOvereat: 'Tôi thường ăn nhiều hơn dự định',
      portionsGetTooBig: 'Khẩu phần của tôi thường lớn hơn mức cần',
      snackTooOften: 'Tôi ăn vặt quá thường xuyên',
    },
    question4: {
      title: 'Bạn uống rượu bia thường xuyên thế nào?',
      alcoholOften: 'Thường xuyên',
      alcoholSometimes: 'Thỉnh thoảng',
      alcoholRarelyOrNever: 'Hiếm khi hoặc không bao giờ',
    },
  },
  eatingOutChallenge: {
    title: 'Điều gì khó nhất khi bạn ăn ngoài?',
    fewHealthy: 'Ít món lành mạnh',
    nothingFine: 'Không có gì, ổn cả',
    notKnowingCalories: 'Không biết lượng calo',
    portionsTooBig: 'Khẩu phần quá lớn',
  },
  calorieGuessing: {
    title: 'Bạn đoán calo của một bữa ăn có dễ không?',
    haveNoIdea: 'Tôi không biết chút nào',
    easy: 'Dễ',
    moreOrLess: 'Tàm tạm',
    hard: 'Khó',
  },
  orderingStyle: {
    title: 'Khi gọi món, bạn chọn thế nào?',
    balance: 'Tôi cân bằng giữa ngon và lành mạnh',
    healthiestOption: 'Tôi chọn món lành mạnh nhất',
    goForTaste: 'Tôi chọn món ngon miệng',
    dependsOnMood: 'Tùy tâm trạng của tôi',
  },
  alcoholRegularity: {
    title: 'Bạn uống rượu bia thường xuyên thế nào?',
    moreThanOnce: 'Nhiều hơn một lần mỗi tuần',
    fewAMonth: 'Vài lần/tháng',
    fewAYear: 'Vài lần/năm',
    doNotRemember: 'Không nhớ lần gần nhất',
  },
  alcoholAmount: {
    title: 'Khi uống rượu bia, bạn thường uống bao nhiêu?',
    oneDrink: 'Chỉ một ly',
    twoToThree: 'Hai hoặc ba ly',
    more: 'Nhiều hơn thế',
    doNotDrink: 'Tôi không uống rượu bia',
  },
  alcoholInsight: {
    title: 'Rượu bia tính hai lần',
    subtitle: 'Rượu bia thêm calo từ chính ly rượu và từ các món ăn kèm. Cả hai đều dễ bị bỏ sót.',
    note: 'Nguồn: Kwok và cộng sự, British Journal of Nutrition (2019)',
  },
};
