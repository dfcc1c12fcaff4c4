import { type TextParts } from '../textParts';

export const planTexts: TextParts['planTexts'] = {
  mealPlan: {
    navTitle: 'Thực đơn',
    title: 'Thực đơn của bạn đã sẵn sàng!',
    startPlan: 'Bắt đầu thực đơn',
    regenerate: 'Tạo lại thực đơn',
    regenerationsLeft: '(còn {{count}})',
    nextPlanNotice: 'Thực đơn tiếp theo của bạn sẽ sẵn sàng vào {{date}}',
    forecast: {
      loss: 'Dự kiến giảm tuần này ≈ {{value}} {{unit}}',
      gain: 'Dự kiến tăng tuần này ≈ {{value}} {{unit}}',
    },
    slots: {
      breakfast: 'Bữa sáng',
      lunch: 'Bữa trưa',
      dinner: 'Bữa tối',
      snack: 'Bữa phụ',
    },
    kcalTime: '{{kcal}} kcal • {{min}} ph',
    swap: 'Đổi món này',
    caloriesAndMacros: 'Calo & macro',
    ingredients: 'Nguyên liệu',
    instructions: 'Cách làm',
    prepTime: 'Thời gian chuẩn bị: {{count}} phút',
    toTaste: 'Vừa ăn',
    banner: {
      title: 'Thực đơn',
      promoTitle: 'Thực đơn riêng của bạn đã có!',
      getPlan: 'Xem thực đơn',
      open: 'Mở thực đơn',
      dayComplete: 'Đã xong hôm nay',
      dayCompleteDescription: 'Bạn đã ăn đủ các bữa của hôm nay',
    },
    push: {
      breakfast: 'Chào buổi sáng! Bữa sáng hôm nay: {{name}}',
      lunch: 'Đến giờ ăn trưa! Hôm nay: {{name}}. Đừng quên ghi nhé 🍽️',
      dinner: 'Thực đơn bữa tối: {{name}}. Ngày của bạn thế nào?',
      comeBack: 'Thực đơn đang chờ bạn',
      planEnding: 'Thực đơn mới đã sẵn sàng! Xem các bữa ăn trong tuần của bạn',
    },
  },
  yoga: {
    slimmingYoga: 'Yoga giảm cân',
    warmUpsAndBreathing: 'Khởi động và hít thở',
    couplesForYou: 'Khóa học cho bạn',
    min: '{{value}} phút',
    minBurnKcal: '{{time}} phút • Đốt {{kcalValue}} kcal',
    expectedResult: 'Kết quả mong đợi',
    startTraining: 'Bắt đầu tập',
    exerciseList: 'Danh sách bài tập',
    fullScreen: 'Xem video toàn màn hình sẽ tiện hơn',
    gotIt: 'Đã hiểu',
    alert: {
      title: 'Dừng tập?',
      description: 'Bạn có chắc muốn kết thúc khóa học này?',
      no: 'Không, quay lại',
      yes: 'Có, tôi chắc chắn',
    },
    warmUp: {
      title: 'Khởi động',
      subtitle: 'Bài tập làm nóng cơ thể',
      description:
        'Khởi đầu nhẹ nhàng cho toàn thân. Những động tác duỗi và cúi chậm rãi đánh thức cơ bắp, giúp bạch huyết lưu thông và thúc đẩy trao đổi chất. Hãy tập vào buổi sáng, hoặc trước một buổi tập dài hơn.',
      results: {
        1: 'Làm nóng cơ bắp của bạn.',
        2: 'Kích thích lưu thông bạch huyết.',
      },
    },
    uddiyanaBandha: {
      title: 'Uddiyana-Bandha',
      subtitle: 'Kỹ thuật hóp bụng và hít thở',
      description:
        'Kỹ thuật thở kinh điển của Hatha Yoga. Thở ra hết, nín thở rồi kéo bụng vào trong và lên dưới xương sườn. Hãy tập khi bụng đói và dừng lại khi cần thở. Đừng tập khi mang thai hoặc khi bạn bị huyết áp cao, bệnh tim, loét dạ dày hay ruột, tăng nhãn áp hoặc thoát vị.',
      results: {
        1: 'Xoa bóp các cơ quan trong bụng.',
        2: 'Tăng lưu thông máu đến vùng bụng.',
        3: 'Làm săn chắc thành bụng.',
      },
    },
    agilityAndLightness: {
      title: 'Linh hoạt và nhẹ nhàng',
      subtitle: 'Tăng cường cơ bắp và thanh lọc cơ thể',
      description:
        'Những chuyển động uyển chuyển đưa cột sống theo mọi hướng. Chúng làm khỏe lưng, vai và hông, giữ bạch huyết lưu thông để cơ thể nhẹ nhàng hơn. Hãy thở đều và để mỗi tư thế dẫn sang tư thế tiếp theo.',
      results: {
        1: 'Tăng độ linh hoạt của cột sống.',
        2: 'Tăng sức mạnh cơ trung tâm, lưng, vai và hông.',
      },
    },
    strengthAndFlexibility: {
      title: 'Sức mạnh và dẻo dai',
      subtitle: 'Làm cơ bắp khỏe và vững hơn',
      description:
        'Giữ tư thế lâu hơn giúp tăng sức mạnh, còn các động tác duỗi xen giữa giữ cho bạn dẻo dai. Bạn sẽ tập cơ trung tâm, lưng và chân mà không cần dụng cụ. Hãy chọn phiên bản dễ hơn của tư thế khi bạn cần.',
      results: {
        1: 'Tăng sức mạnh cơ trung tâm.',
        2: 'Tăng độ dẻo của cột sống.',
        3: 'Cải thiện cơ bắp toàn thân.',
      },
    },
    toneAndBalance: {
      title: 'Săn chắc và thăng bằng',
      subtitle: 'Cải thiện phối hợp và độ săn chắc',
      description:
        'Các tư thế đứng cần sự bình tĩnh và ánh nhìn vững. Những cơ nhỏ ở bàn chân, chân và bụng học cách phối hợp, và toàn thân bạn săn chắc hơn. Chao đảo cũng là một phần của việc tập.',
      results: {
        1: 'Phát triển thăng bằng và khả năng phối hợp.',
        2: 'Tăng độ săn chắc của cơ bắp toàn thân.',
        3: 'Tăng sức mạnh cơ bụng và lưng.',
      },
    },
    balanceAndEndurance: {
      title: 'Thăng bằng và sức bền',
      subtitle: 'Tăng cường cơ bắp và sức bền',
      description:
        'Khóa học khó nhất. Các tư thế đứng một chân và lunge nối tiếp nhau, ít nghỉ, giúp rèn sức bền, mở hông và tăng trao đổi chất. Hãy giữ hơi thở chậm, cơ thể bạn sẽ theo kịp.',
      results: {
        1: 'Nâng cao sức bền.',
        2: 'Cải thiện phối hợp và thăng bằng.',
        3: 'Tăng độ săn chắc của cơ thể.',
        4: 'Tăng độ linh hoạt của khớp hông.',
      },
    },
  },
  statistics: {
    title: 'Thống kê',
    daysOfTracking: 'Ngày theo dõi calo',
    daysWithGoal: 'Ngày đạt mục tiêu',
    currentStreak: 'Chuỗi hiện tại',
    longestStreak: 'Chuỗi dài nhất',
    dailyCalorieIntake: 'Calo nạp mỗi ngày',
    kcal: '(kcal)',
    activityCaloriesBurned: 'Calo đốt khi vận động',
    dailyWaterIntake: 'Nước uống mỗi ngày',
    waterGoal: 'Mục tiêu nước',
    trackWater: 'Theo dõi nước',
    trackYourFirstWater: 'Ghi lần uống nước đầu tiên để thấy tiến độ của bạn',
    trackActivity: 'Theo dõi hoạt động',
    trackActivityDescription: 'Ghi hoạt động đầu tiên để thấy tiến độ của bạn',
    streaks: {
      title: 'Chuỗi ngày',
      modal: {
        title1: 'Chuỗi ngày là gì?',
        title2: 'Vì sao chuỗi ngày quan trọng?',
        title3: 'Chuỗi ngày hoạt động thế nào?',
        description1:
          'Chuỗi đếm số ngày liên tiếp bạn ghi bữa ăn. Chuỗi bắt đầu từ 0 và tăng thêm một vào mỗi ngày bạn ghi.',
        description2:
          'Chuỗi giúp bạn giữ nếp. Sau một thời gian, việc ghi chỉ đơn giản là một phần trong ngày của bạn.',
        description3_1: 'Chuỗi của bạn bắt đầu từ bữa ăn đầu tiên bạn ghi.',
        description3_2: 'Một bức ảnh là đủ: chụp bữa ăn, và ngày đó được tính.',
        description3_3: 'Mỗi ngày bạn ghi, chuỗi tăng thêm một. Lỡ một ngày, chuỗi quay về 0.',
        description3_4: 'Quên một ngày? Hãy ghi bù sau, và chuỗi của bạn vẫn tiếp tục.',
      },
    },
  },
  streak: {
    title: 'ngày liên tiếp',
    titleForOneDay: 'ngày liên tiếp',
    description: 'Tuyệt vời! Mỗi ngày đều đưa bạn đến gần mục tiêu hơn!',
    descriptionForZero: 'Đây vẫn là một khởi đầu tốt!',
    takeALook: 'Xem ngay',
    yourReward: 'Phần thưởng của bạn',
    rewardSkin: 'Trang phục Thỏ cho chuỗi 7 ngày',
    gotIt: 'Đã hiểu',
  },
  newYearChallenge: {
    dayOneLoggingBadge: 'Huy hiệu ngày ghi đầu tiên',
    sevenDayStreakBadge: 'Huy hiệu chuỗi 7 ngày',
    lastBadge: 'Huy hiệu mới nhất',
    specialBadge: 'Huy hiệu đặc biệt',
    infoDescription: 'Hãy kiên trì và ghi bữa ăn 7 ngày liên tiếp để nhận huy hiệu đặc biệt này!',
    newBadgeEarned: 'Đã nhận huy hiệu mới',
    oneDayDescription:
      'Tuyệt! Bạn đã nhận huy hiệu ngày ghi đầu tiên. Tạo chuỗi 7 ngày để nhận huy hiệu đặc biệt tiếp theo!',
    completedDescription:
      'Quá đỉnh! Bạn đã nhận huy hiệu chuỗi 7 ngày. Hãy chia sẻ tiến độ và giữ vững thói quen!',
    oneDayModalDescription: 'Bạn nhận huy hiệu này vì đã ghi bữa ăn đầu tiên trên Dovu',
    sevenDayModalDescription: 'Bạn nhận huy hiệu này vì đã ghi bữa ăn 7 ngày liên tiếp',
  },
  nutritionGoals: 'Mục tiêu dinh dưỡng',
  foodPreferences: {
    title: 'Sở thích ăn uống',
    eatingStyle: {
      title: 'Kiểu ăn',
      whatsYourEatingStyle: 'Kiểu ăn của bạn là gì?',
      Everything: 'Tôi ăn mọi thứ',
      Pescatarian: 'Ăn chay có cá',
      Vegetarian: 'Ăn chay',
      Vegan: 'Thuần chay',
    },
    allergies: {
      title: 'Dị ứng & không dung nạp',
      anyAllergies: 'Bạn có dị ứng hoặc không dung nạp món gì không?',
      selectAllThatApply: 'Chọn tất cả mục đúng với bạn',
      Lactose: 'Lactose',
      Gluten: 'Gluten',
      Nuts: 'Hạt vỏ cứng, đậu phộng',
      none: 'Không có',
    },
  },
  nutritionGoalsModal: {
    title: 'Chất đa lượng',
    total: 'Tổng',
    mustEqual100: 'Phải bằng 100%',
    calorieGoal: 'Mục tiêu calo',
    updatedCalorieGoal: 'Mục tiêu calo mới',
    defaultGoal: 'Mục tiêu mặc định: {{calorieNorm}} kcal',
    metricGram: 'g',
    kcal: 'kcal',
    save: 'Lưu',
  },
  notifications: {
    title: 'Thông báo',
  },
  minKcal: '{{min}} phút • {{kcal}} kcal',
  updateRequest: {
    soft: {
      title: 'Đã có phiên bản mới',
      description: 'Chúng tôi đã thêm cải tiến và tính năng mới để bạn dùng thích hơn',
    },
    hard: {
      title: 'Vui lòng cập nhật ứng dụng',
      description: 'Cần phiên bản mới nhất để cải thiện bảo mật và hiệu suất',
    },
    buttonTitle: 'Cập nhật ngay',
  },
  socialPromise: {
    promiseYourself: 'Hứa với bản thân',
    pledge: 'Tôi hứa sẽ đếm calo và kiên trì cho đến khi đạt cân nặng mong muốn',
    holdToConfirm: 'Nhấn giữ để xác nhận',
  },
};
