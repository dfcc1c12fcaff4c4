export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Theo dõi calo và macro.\nThật đơn giản.',
    },
    getStarted: 'Bắt đầu',
    gender: {
      title: 'Giới tính của bạn là gì?',
      description:
        'Giới tính sinh học giúp chúng tôi cá nhân hóa kết quả, vì trao đổi chất, khối lượng cơ và nội tiết tố khác nhau',
    },
    height: {
      title: 'Bạn cao bao nhiêu?',
    },
    weight: {
      title: 'Cân nặng hiện tại của bạn là bao nhiêu?',
    },
    targetWeight: {
      title: 'Cân nặng mục tiêu của bạn là bao nhiêu?',
    },
    bmr: {
      title: 'Tỷ lệ trao đổi chất cơ bản ước tính của bạn',
      description:
        'BMR là lượng calo cơ thể bạn cần khi nghỉ ngơi, chỉ để duy trì hoạt động sống. Đi lại và tập luyện cần thêm calo nữa.',
    },
    activityLevel: {
      title: 'Mức độ vận động của bạn thế nào?',
      description:
        'Chọn mức vận động hằng ngày ngoài giờ tập, như công việc, sở thích và việc đi lại',
      sedentary: {
        title: 'Ít vận động',
        description: 'Thường dưới 5.000 bước/ngày',
      },
      moderately: {
        title: 'Vận động vừa phải',
        description: 'Thường 5.000–15.000 bước/ngày',
      },
      veryActive: {
        title: 'Rất năng động',
        description: 'Thường trên 15.000 bước/ngày',
      },
    },
    stepGoal: {
      title: 'Đặt mục tiêu bước hằng ngày',
      description:
        'Chúng tôi khuyên bạn đi khoảng 10.000 bước mỗi ngày để luôn năng động và khỏe mạnh',
      unit: 'Bước',
    },
    exercise: {
      title: 'Bạn tập luyện thường xuyên thế nào?',
      description: 'Chọn số buổi chơi thể thao, cardio hoặc tập sức mạnh bạn dự định mỗi tuần',
      sessionsAWeek: {
        zero: '0 buổi/tuần',
        oneToThree: '1–3 buổi/tuần',
        fourToSix: '4–6 buổi/tuần',
        sevenPlus: '7+ buổi/tuần',
      },
    },
    training: {
      title: 'Bạn đang tập luyện hoặc định bắt đầu không?',
      description:
        'Không áp lực — chúng tôi dùng thông tin này để cá nhân hóa mục tiêu calo và vận động của bạn',
      relaxedActivity: 'Không tập hoặc vận động thư giãn',
      lifting: 'Tập tạ',
      cardio: 'Cardio hoặc thể thao giải trí',
      cardioAndLifting: 'Cardio & tập tạ',
    },
    amr: {
      title: 'Tổng năng lượng tiêu hao mỗi ngày ước tính của bạn',
      description:
        'TDEE là lượng calo bạn đốt trong cả ngày, gồm cả đi lại và tập luyện. Đây là mức bạn cần để giữ cân nặng hiện tại.',
    },
    workouts: {
      title: 'Tính calo tập luyện vào mục tiêu hằng ngày?',
      include: {
        title: 'Có, tính cả calo tập luyện',
        description: 'Mục tiêu hằng ngày thay đổi theo lượng calo bạn đốt khi tập',
      },
      keepSeparate: {
        title: 'Không, để riêng',
        description:
          'Mục tiêu hằng ngày giữ nguyên, dựa trên mức vận động ước tính của bạn. Calo đã đốt vẫn được theo dõi.',
      },
    },
    diet: {
      title: 'Bạn theo chế độ ăn nào?',
      balanced: {
        title: 'Cân bằng',
        description: 'Carb, protein & chất béo đồng đều',
      },
      lowCarb: {
        title: 'Ít carb',
        description: 'Ít carb, nhiều protein & chất béo hơn',
      },
      keto: {
        title: 'Chế độ Keto',
        description: 'Rất ít carb, nhiều chất béo',
      },
      highProtein: {
        title: 'Nhiều protein',
        description: 'Thêm protein để xây dựng & giữ cơ bắp',
      },
      lowFat: {
        title: 'Ít béo',
        description: 'Ít chất béo, bữa ăn nhẹ hơn',
      },
      vegetarian: {
        title: 'Ăn chay',
        description: 'Chế độ ăn từ thực vật, không thịt và cá',
      },
    },
    recommended: 'Khuyến nghị',
    mealRouting: {
      title: 'Bạn thường ăn bữa đầu tiên và bữa cuối cùng trong ngày lúc mấy giờ?',
    },
    speed: {
      recommendation: 'Tốc độ khuyến nghị theo hướng dẫn y tế công cộng dành cho người lớn.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Đang phân tích thông tin của bạn...',
        creatingPersonalizedPlan: 'Đang tạo kế hoạch riêng cho bạn...',
        allSet: 'Xong rồi',
        planReady: 'Kế hoạch của bạn đã sẵn sàng!',
      },
      title: 'Đang thiết kế chương trình của bạn',
      customizingHealthPlan: 'Đang điều chỉnh kế hoạch sức khỏe',
      applyingBmrFormula: 'Đang áp dụng công thức BMR',
      estimatingYourMetabolicAge: 'Đang ước tính tuổi trao đổi chất của bạn',
      finalizingResults: 'Đang hoàn thiện kết quả',
    },
  },
};
