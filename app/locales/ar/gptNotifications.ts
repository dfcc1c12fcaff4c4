export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'صباح الخير! 🌞',
    description: 'سجل إفطارك والقهوة ما زالت ساخنة. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'خطط مسبقًا! 📅',
    description: 'فكر في الغداء من الآن. 🥪 ووجبة خفيفة في حقيبتك تساعد أيضًا. 🍎',
  },
  gpt_breakfast_3: {
    title: 'خذ معك وجبة خفيفة! 🥜',
    description: 'المكسرات أو الفاكهة أفضل من آلة البيع. خطط لوجباتك الخفيفة الآن. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'الصورة أولًا، ثم اللقمة! 📸',
    description: 'صور إفطارك قبل أن تبدأ الأكل. 🍳',
  },
  gpt_breakfast_5: {
    title: 'بيض أم شوفان؟ 🥚',
    description: 'سجل ما تختاره ولاحظ كم يشبعك. 🥣',
  },
  gpt_breakfast_6: {
    title: 'الإفطار أفضل مع خطة',
    description: 'هيا نخطط لوجبات اليوم، من أول لقمة إلى آخر لقمة. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'عشاء الليلة يبدأ الآن',
    description: 'أخرجه من المجمد قبل أن تغادر. 🧊 ماذا سيكون؟',
  },
  gpt_breakfast_8: {
    title: 'لا بأس ببداية بطيئة. 🐢',
    description: 'تناول طعامك عندما تجوع، وسجله حينها. 🥣',
  },
  gpt_breakfast_9: {
    title: 'أهلًا أيها الجائع! 👋',
    description: 'هيا نسجل الإفطار أولًا ونفكر في الغداء لاحقًا. 🥗',
  },
  gpt_breakfast_10: {
    title: 'هل تشتهي شيئًا حلوًا اليوم؟ 🍦',
    description: 'ضعه في خطتك الآن واستمتع به دون تردد. 😋',
  },
  gpt_breakfast_11: {
    title: 'استيقظ وسجل! 🌅',
    description: 'الإفطار يستغرق دقائق. وتسجيله لا يستغرق سوى ثوانٍ. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'صباحك يبدأ بخطة! 🤙',
    description: 'حدد وجباتك الآن، قبل أن يشتد جوعك ويصعب الاختيار. 🧠',
  },
  gpt_breakfast_13: {
    title: 'تزود بالطاقة قبل أن تنطلق! 🚴‍♂️',
    description: 'الإفطار الجيد يرافقك طوال الصباح. سجله أولًا. 🥚',
  },
  gpt_breakfast_14: {
    title: 'أضف بعض الألوان! 🌈',
    description: 'التوت أو الطماطم أو السبانخ تجعل أي إفطار أفضل. 🍓',
  },
  gpt_breakfast_15: {
    title: 'ابدأ بالبروتين! 🍳',
    description: 'البيض أو الزبادي أو البقوليات في الإفطار تشبعك لفترة أطول. 💪',
  },
  gpt_breakfast_16: {
    title: 'يوم مزدحم أمامك! 💼',
    description: 'اختر غداءك الآن، قبل أن يختاره لك ضيق الوقت. 📌',
  },
  gpt_breakfast_17: {
    title: 'استعد لفترة العصر! 🍫',
    description: 'تفويت وجبة يوقظ الشهية للحلوى. خطط لوجبة خفيفة لاحقًا. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'جرب هذه الحيلة الصغيرة! 🪄✨',
    description: 'سجل الإفطار قبل أن تأكله. حيلة صغيرة تصبح عادة. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'الماء أولًا! 💧🥛',
    description: 'اشرب كوبًا، ثم تناول إفطارك، ثم سجله بسرعة. ✅',
  },
  gpt_breakfast_20: {
    title: 'تذكر لماذا بدأت.',
    description: 'ضع دافعك نصب عينيك وأنت تخطط لوجبات اليوم.',
  },
  gpt_track_calories_1: {
    title: 'تسجيل صغير، وصورة أوضح! 🧩',
    description: 'كل وجبة تسجلها تكشف المزيد عن طريقة أكلك. 🔍',
  },
  gpt_track_calories_2: {
    title: 'أنت قادر على ذلك! 💪',
    description: 'سجل وجبات اليوم، ويقترب هدفك يومًا. 🎯',
  },
  gpt_track_calories_3: {
    title: 'خطوة بخطوة، سعر حراري بسعر حراري. 📊',
    description: 'هكذا تتحقق أهداف الوزن. سجل وجبتك التالية. 👣',
  },
  gpt_track_calories_4: {
    title: 'هل فاتتك وجبة؟ 🤷',
    description: 'أضفها الآن من الذاكرة. رقم تقريبي أفضل من خانة فارغة.',
  },
  gpt_track_calories_5: {
    title: 'اخرج للمشي! 🚶‍♀️',
    description: 'ثم سجله. كل حركة جزء من يومك. 👟',
  },
  gpt_track_calories_6: {
    title: 'للزيت سعراته أيضًا! 🫒',
    description: 'ملعقة في المقلاة تحدث فرقًا. سجلها مع الوجبة. 🥄',
  },
  gpt_track_calories_7: {
    title: 'حافظ على إيقاعك! 🥁',
    description: 'سجل بعد الأكل مباشرة، فلا يتراكم عليك شيء. 🎶',
  },
  gpt_track_calories_8: {
    title: 'لا حاجة إلى أيام مثالية! 🙂',
    description: 'عشاء كبير واحد لن يفسد أسبوعك. سجله وتابع.',
  },
  gpt_track_calories_9: {
    title: 'حيلة للأيام المزدحمة! ⚡️',
    description: 'احفظ الوجبات التي تأكلها كثيرًا، وسجلها مجددًا بضغطة. ❤️',
  },
  gpt_track_calories_10: {
    title: 'انظر كم تقدمت! 🏔️',
    description: 'افتح إحصائياتك وشاهد كل الأيام التي تتبعتها. 📈',
  },
  gpt_track_calories_11: {
    title: 'هل تأكل خارج المنزل الليلة؟ 🍝',
    description: 'صور الطبق قبل أول لقمة، ثم استمتع به. 📸',
  },
  gpt_track_calories_12: {
    title: 'لا أحد يحاسبك على يومياتك. 🤝',
    description: 'السجل الصادق يفيدك أكثر. سجل البسكويت أيضًا. 🍪',
  },
  gpt_track_calories_13: {
    title: 'هل أنت جائع؟ كُل إذًا! 🍽️',
    description: 'إذا كان مجرد ملل، فالمشي قليلًا يفيد أكثر. وسجل ما تأكله.',
  },
  gpt_track_calories_14: {
    title: 'واصل التقدم! 🚴‍♂️',
    description: 'تكبر سلسلتك مع كل يوم تسجله. 🔥',
  },
  gpt_track_calories_15: {
    title: 'ابقَ ملهمًا! 🌈',
    description: 'جرب نوعًا جديدًا من الخضار، وسجل ما تحضره منه. 🥦',
  },
  gpt_track_calories_16: {
    title: 'المرونة تغلب الصرامة! 🤸‍♀️',
    description: 'اترك مكانًا للأطعمة التي تحبها. هذه خطة يمكنك الالتزام بها. 🍕',
  },
  gpt_track_calories_17: {
    title: 'احسب مشروباتك! 🥤',
    description: 'عصير، لاتيه، مشروب غازي: سهلة النسيان وسريعة التسجيل. ☕',
  },
  gpt_track_calories_18: {
    title: 'اكتشف ما يشبعك.',
    description: 'سجلك يعرف. ألق نظرة على الأيام الماضية. 👀',
  },
  gpt_track_calories_19: {
    title: 'الصبر والتقدم! ⏳',
    description: 'وزنك يرتفع وينخفض. المهم هو عاداتك.',
  },
  gpt_track_calories_20: {
    title: 'هل سجلت كل شيء؟ ✅',
    description: 'أضف ما أكلته منذ آخر تسجيل، ويكتمل يومك حتى الآن.',
  },
  features_push_1: {
    title: 'حان وقت تسجيل وجبتك 🍽️',
    description: 'التقط صورة لما تأكله - لا يستغرق ذلك سوى ثوانٍ.',
  },
  features_push_1_test_has_log: {
    title: 'بداية جيدة 👌',
    description: 'وجبتك الأولى مسجّلة — سجّل التالية عندما تجلس للأكل.',
  },
  features_push_1_test_unfinished_log: {
    title: 'أوشكت على الانتهاء 💪',
    description: 'لقد بدأت تسجيل وجبة. هيا نكملها.',
  },
  features_push_1_test_not_started_log: {
    title: 'متى ما كنت جاهزًا',
    description: 'وجبة واحدة تكفي لتنطلق خطتك.',
  },
  features_push_3_test_has_log: {
    title: 'حافظ على العادة',
    description: 'سجّلت أمس. ابدأ اليوم بالطريقة نفسها، بالإفطار.',
  },
  features_push_3_test_no_logs: {
    title: 'يوم جديد، بداية جديدة 🌱',
    description: 'سجّل أول وجبة في يومك — صورة واحدة هي كل ما تحتاج إليه.',
  },
  features_push_2: {
    title: 'خطة وزنك جاهزة 🎯',
    description: 'أعددناها لك وهي في انتظارك - ألق نظرة عليها الآن.',
  },
  features_push_3: {
    title: 'سجل يومك في يومياتك 📝',
    description: 'سجل ما أكلته حتى الآن، بما في ذلك الوجبات الخفيفة.',
  },
  features_push_4: {
    title: 'هل يثير الصيام فضولك؟ 🌙',
    description: 'الليل يقوم بمعظم العمل - اضغط لترى إن كان يناسبك.',
  },
  features_push_5: {
    title: 'طبقك = تقدمك 🥗',
    description: 'تتبع ما فيه - هكذا تعرف ما يناسبك.',
  },
  features_push_6: {
    title: 'أكل ذكي 💡',
    description: 'نصائح الأكل الخاصة بك جاهزة - اضغط لقراءتها.',
  },
  features_push_7: {
    title: 'شاهد النتائج مبكرًا 📈',
    description: 'تتبع سعراتك، وستعرف مبكرًا ما يجب تعديله.',
  },
  features_push_8: {
    title: 'قف على الميزان ⚖️',
    description: 'زن نفسك كل يوم، فيتحول الصعود والهبوط إلى اتجاه واضح.',
  },
  features_push_9: {
    title: 'هل تشعر بالتعب؟ ⚡',
    description: 'قد يكون السبب وجباتك — سجلها واكتشف ذلك.',
  },
  features_push_10: {
    title: 'خطوة واحدة تكفي اليوم 👣',
    description: 'اخطها نحو هدفك - خطتك تدلك عليها.',
  },
  weekly_weight_push: {
    monday: {
      title: 'أسبوع جديد، قياس جديد ⚖️',
      description: 'سجّل/سجّلي وزنك اليوم وتابع/تابعي تقدّمك.',
    },
    friday: {
      title: 'اطّلع/اطّلعي على تقدّمك الأسبوعي 📊',
      description: 'زِن/زِني نفسك الآن للمقارنة بيوم الإثنين',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'سجّل وجبة بصورة واحدة',
    description: 'صوّر طبقك — Dovu يحسب السعرات عنك',
  },
  easyTracking_push_1_unfinished: {
    title: 'أوشكت على الوصول 👍',
    description: 'أنهِ التسجيل بصورة — وDovu يحسب السعرات',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'هل أنت مستعد لليوم؟',
    description: 'صوّر فطورك وشاهد خطتك: {{caloriesTotal}} سعرة حرارية',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'ابدأ بصورة 📷',
    description: 'صوّر فطورك — Dovu يحسب السعرات',
  },
  easyTracking_push_3_has_log_today: {
    title: 'متبقّي اليوم: {{caloriesLeft}} سعرة حرارية',
    description: 'أضف غداءك — صورة واحدة تكفي',
  },
  easyTracking_push_3_no_log_today: {
    title: 'خطة اليوم: {{caloriesTotal}} سعرة حرارية',
    description: 'صورة لغدائك بداية جيدة',
  },
  easyTracking_push_4_active: {
    title: 'واصل التقدّم',
    description: 'صوّر فطورك وشاهد مجموع اليوم: {{caloriesTotal}} سعرة حرارية',
  },
  easyTracking_push_4_lapsed: {
    title: 'أكمل من حيث توقفت',
    description: 'صوّر وجبة لترى هدف اليوم: {{caloriesTotal}} سعرة حرارية',
  },
  easyTracking_push_4_never_logged: {
    title: 'صورة واحدة تكفي 📷',
    description: 'لا كتابة ولا بحث — وDovu يحسب السعرات',
  },
  easyTracking_push_5_active: {
    title: 'الفطور… صورة واحدة',
    description: 'التسجيل صار ثواني — صوّرها وشاهد {{caloriesTotal}} سعرة حرارية',
  },
  weightLoss_push_1_not_logged: {
    title: 'خطتك تبدأ بوجبة',
    description: 'سجّل وجبة لتبدأ التقدّم نحو {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'قطعت نصف خطوتك الأولى',
    description: 'أنهِ تسجيل وجبتك لتنطلق خطتك',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'اقتربت يومًا من هدفك',
    description: 'سجّل وجبات اليوم لتبقى على المسار نحو {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'اليوم يوم جيد للبدء',
    description: 'ابدأ التسجيل اليوم لتصل إلى {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'أنت على الطريق الصحيح',
    description: 'سجّل الغداء لتتابع التقدّم نحو {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'حافظ على المسار نحو {{goalWeight}}',
    description: 'سجّل غداءك وشاهد كيف يسير يومك',
  },
  weightLoss_push_4_active: {
    title: 'جهدك يؤتي ثماره',
    description: 'سجّل اليوم لتبقى على المسار نحو {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'يوم فائت ليس نهاية الطريق',
    description: 'سجّل وجبة لتعود إلى المسار نحو {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'وجبة واحدة تكفي للبدء',
    description: 'سجّل وجبة واحدة لتبدأ التقدّم نحو {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'عادتك بدأت تترسّخ',
    description: 'واصل التسجيل لتصل إلى {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'أول معلومة على بُعد وجبة واحدة',
    description: 'سجّلها، وDovu يبدأ بفهم طريقة أكلك',
  },
  insights_push_1_unfinished: {
    title: 'بقيت لمعلومتك الأولى خطوة واحدة',
    description: 'أنهِ تسجيلك، وDovu يوضح لك أنماط أكلك',
  },
  insights_push_2_logged_yesterday: {
    title: 'هناك نمط يتشكّل',
    description: 'سجّل وجبات اليوم لترى المزيد منه',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'معلوماتك الجديدة في انتظارك',
    description: 'سجّل فطورك، وDovu يبدأ العمل',
  },
  insights_push_3_has_log_today: {
    title: 'متبقّي اليوم: {{caloriesLeft}} سعرة حرارية',
    description: 'سجّل غداءك لتكتمل الصورة',
  },
  insights_push_3_no_log_today: {
    title: 'اليوم ما زال صفحة بيضاء',
    description: 'سجّل غداءك، وDovu يتعلّم منه',
  },
  insights_push_4_active: {
    title: 'يومان من البيانات',
    description: 'سجّل اليوم ليتضح النمط أكثر',
  },
  insights_push_4_lapsed: {
    title: 'معلوماتك متوقفة مؤقتًا',
    description: 'سجّل وجبة لتستأنفها',
  },
  insights_push_4_never_logged: {
    title: 'هل تريد أن تعرف كيف تأكل فعلًا؟',
    description: 'سجّل وجبة واحدة، وDovu يخبرك بالجواب',
  },
  insights_push_5_active: {
    title: 'نمط أكلك في 3 أيام جاهز',
    description: 'تعال وشاهد ما اكتشفه Dovu في وجباتك',
  },
};
