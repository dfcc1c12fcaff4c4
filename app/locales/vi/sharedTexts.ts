import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Thêm',
  skip: 'Bỏ qua',
  later: 'Để sau',
  height: 'Chiều cao',
  nutrition: 'Dinh dưỡng',
  yearsOld: '{{value}} tuổi',
  goalEqual: 'Mục tiêu = {{value}}',
  burnedKcal: 'Đã đốt: {{kcal}} kcal',
  cheatMealGoal: 'Hôm nay “cheat meal” nên mục tiêu cao hơn nhé!',
  lowHealthScore: 'Điểm lành mạnh thấp',
  mediumHealthScore: 'Điểm lành mạnh trung bình',
  highHealthScore: 'Điểm lành mạnh cao',
  whatsNew: 'Có gì mới',
  updateDetails: 'Cập nhật chi tiết',
  updateDetailsDescription:
    'Muốn kết quả chính xác hơn? Chạm “Cập nhật chi tiết” và cho chúng tôi biết nhé!',
  viewMoreDetails: 'Xem thêm chi tiết',
  locked: 'Đã khóa',
  catReview: 'Bạn để lại một đánh giá nhé? Meo meo...',
  tryNewLook: 'Thử diện mạo mới!',
  customizeYourTracking: 'Tùy chỉnh cách theo dõi',
  customizeYourTrackingFirstDescription:
    'Vịt có bạn mới rồi! Chào hải ly, capybara, gấu trúc, mèo và người ngoài hành tinh nhé.',
  customizeYourTrackingDescriptionSecond2:
    'Chạm nút “Bàn chân” và chọn diện mạo bạn thích — bắt đầu thôi!',
  settings: {
    fastingReminders: 'Nhắc nhở nhịn ăn',
    macrosView: {
      title: 'Xem macro',
      description: 'Chạm vào linh vật để xem chi tiết macro',
    },
  },
  deleteAccount: {
    description: 'Ảnh và tài khoản của bạn cũng bị xóa.',
  },
  onboarding: {
    goalAndFocus: 'Mục tiêu & trọng tâm',
    bodyData: 'Dữ liệu cơ thể',
    lifestyle: 'Lối sống',
    eatingHabits: 'Thói quen ăn uống',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Tự làm một mình',
        withDovuDesc: 'Cùng Dovu',
      },
      habit: {
        gotIt: 'Đã hiểu!',
      },
      clock: {
        gotIt: 'Đã hiểu!',
      },
      weekdays: {
        weekendCalorieGoals: 'Mục tiêu calo cuối tuần',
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
  },
  barrierDifficulties: {
    question1: {
      test: 'Kiểm tra',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Đang thiết kế chương trình của bạn',
      customizingHealthPlan: 'Đang điều chỉnh kế hoạch sức khỏe',
      applyingBmrFormula: 'Đang áp dụng công thức BMR',
      estimatingYourMetabolicAge: 'Đang ước tính tuổi trao đổi chất của bạn',
      finalizingResults: 'Đang hoàn thiện kết quả',
    },
  },
  errorBanner: {
    title: 'Ôi! Quét không thành công',
    description: 'Có thể ảnh mờ hoặc tối, kết nối yếu, hoặc trong ảnh không có món ăn.',
    altDescription: 'Có thể mã vạch khó đọc, kết nối yếu, hoặc chúng tôi chưa biết sản phẩm này.',
    retry: 'Thử lại',
    close: 'Đóng',
    support: 'Liên hệ hỗ trợ',
  },
  screenError: {
    title: 'Không thể hiển thị màn hình này',
    description:
      'Những gì bạn đã ghi vẫn an toàn. Hãy mở lại màn hình này, hoặc tiếp tục ở màn hình khác.',
    reopen: 'Mở lại',
  },
  productCancelAlert: {
    title: 'Rời đi mà không ghi?',
    description: 'Món này chưa được thêm vào ngày của bạn.',
    discard: 'Bỏ',
    keep: 'Ở lại',
  },
  productConfirmAlert: {
    title: 'Đã ăn là đã ăn!',
    description: 'Thêm món này vào nhật ký hôm nay?',
    yes: 'Có, ghi lại',
    no: 'Để lúc khác',
    dontShowAgain: 'Không hiện lại',
  },
  activeCaloriesModal: {
    trackActivity: 'Theo dõi hoạt động',
    title: 'Calo vận động',
    includeTheBurned:
      'Ghi hoạt động để xem bạn đã đốt bao nhiêu calo. Cộng số đó vào giới hạn mỗi ngày nếu bạn muốn “nạp lại”.',
    thisAmountWill: 'Số này sẽ được cộng vào giới hạn calo mỗi ngày của bạn',
    toRefuelToday:
      'Hôm nay bạn đã đốt {{kcal}} kcal. Để bạn nạp lại năng lượng, số này đã được cộng vào giới hạn calo mỗi ngày',
    addThemToYour:
      'Hôm nay bạn đã đốt {{kcal}} kcal. Cộng vào mục tiêu mỗi ngày để nạp lại năng lượng',
    addBurnedCalories: 'Cộng calo đã đốt',
    base: 'Cơ bản',
    totalGoal: 'Tổng mục tiêu',
    burned: 'Đã đốt',
    awesome: 'Tuyệt vời',
  },
  cameraTutorial: {
    title: 'Chụp ảnh rõ nét',
    description: 'Giữ điện thoại phía trên đĩa, tìm chỗ đủ sáng và để cả món ăn nằm trong khung',
  },
  describeFood: 'Mô tả món ăn',
  describeFoodDescription: 'Thêm chi tiết như khẩu phần, kích cỡ, nguyên liệu',
  scan: 'Quét',
  dailyLog: {
    logged: 'Đã ghi: {{count}}',
    loggedFoods: 'Món đã ghi',
    trackAgain: 'Ghi lại lần nữa',
    hurryUp: 'Ghi một món ngon để lấp chỗ trống nhé!',
    timepicker: {
      title: 'Chọn giờ ăn của bạn',
      description: 'Để bữa ăn nằm đúng chỗ trong ngày',
    },
  },
  fixScreen: {
    buttonText: 'Cập nhật',
  },
  nutritionGoalsModal: {
    currentKcal: 'Hiện tại: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Thống kê',
    profile: 'Hồ sơ',
  },
  statistics: {
    yourStatsWillShow: 'Thống kê của bạn sẽ hiện ở đây',
    trackYourFirstFood: 'Ghi bữa ăn đầu tiên để thấy tiến độ của bạn',
  },
  wellness: {
    sync: {
      button: 'Cho phép và kết nối',
    },
  },
  streak: {
    notifications: {
      title: 'Ngày thứ {{dayNumber}} trong thử thách của bạn!',
      body: 'Ghi một bữa ăn hôm nay — chuỗi ngày đang chờ bạn',
    },
  },
  newYearChallenge: {
    day7Badge: 'Huy hiệu chuỗi 7 ngày',
  },
  mealEdit: {
    continue: 'Tiếp tục',
    done: 'Xong',
  },
  mealPlan: {
    activeTitle: 'Thực đơn của bạn',
    logMeal: 'Ghi {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'Ví dụ ảnh chưa đạt',
  },
};
