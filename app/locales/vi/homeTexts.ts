export const homeTexts = {
  main: {
    calorieSummary: {
      goal: 'Mục tiêu: {{value}}',
      left: 'Còn lại',
      overBy: 'Vượt',
      eaten: 'Đã ăn',
    },
    goalTooltip: {
      title: 'Hôm nay mục tiêu cao hơn!',
      more: 'Tìm hiểu thêm',
    },
    loggedFood: 'Món đã ghi',
    deleteAlert: {
      title: 'Xóa bữa ăn?',
      description: 'Bạn có chắc muốn xóa bữa ăn này? Thao tác này không thể hoàn tác.',
    },
    health: {
      connectToAppleHealth: 'Kết nối Apple Health',
      connectToHealthConnect: 'Kết nối Health Connect',
      connect: 'Kết nối',
    },
  },
  dailyLog: {
    looksLike: 'Ở đây vẫn còn trống',
    tapPlus: 'Chạm + để thêm bữa ăn đầu tiên hôm nay',
    logged: 'Đã ghi: {{count}}',
    loggedFoods: 'Món đã ghi',
    trackAgain: 'Ghi lại lần nữa',
    hurryUp: 'Ghi một món ngon để lấp chỗ trống nhé!',
    timepicker: {
      title: 'Chọn giờ ăn của bạn',
      description: 'Để bữa ăn nằm đúng chỗ trong ngày',
    },
  },
  goalModal: {
    title: 'Cách chúng tôi tính mục tiêu mỗi ngày',
    subtitle:
      'Mục tiêu mỗi ngày không cố định — nó thay đổi theo nhu cầu cơ bản, các “cheat meal” đã định và mức vận động của bạn',
    labelBaseGoal: 'Mục tiêu cơ bản',
    labelCheatMeal: 'Cheat meal',
    labelBurnedCalories: 'Calo đã đốt',
    totalLabel: 'Tổng',
    totalValue: '{{value}} kcal',
    gotIt: 'Đã hiểu',
  },
  tabs: {
    home: 'Trang chủ',
    fasting: 'Nhịn ăn',
    weight: 'Cân nặng',
    wellness: 'Sức khỏe',
    statistics: 'Thống kê',
    profile: 'Hồ sơ',
  },
  cheatMeal: 'Cheat meal',
  wellness: {
    todayHealth: 'Sức khỏe hôm nay',
    sync: {
      title: 'Đồng bộ với Apple Health',
      titleAndroid: 'Đồng bộ với Health Connect',
      connectAppleHealth:
        'Kết nối Apple Health để tự động theo dõi hoạt động, số bước và calo đã đốt — nhờ vậy dữ liệu chính xác, bạn kiểm soát ăn uống tốt hơn và đạt mục tiêu nhanh hơn',
      connectHealthConnect:
        'Kết nối Health Connect để tự động theo dõi hoạt động, số bước và calo đã đốt — nhờ vậy dữ liệu chính xác, bạn kiểm soát ăn uống tốt hơn và đạt mục tiêu nhanh hơn',
      button: 'Cho phép và kết nối',
    },
    waterIntake: {
      title: 'Lượng nước uống',
      water: 'Nước',
      yourDailyGoal: 'Mục tiêu mỗi ngày của bạn',
      weSetAnIdealDaily:
        'Lượng nước mỗi ngày phù hợp với hầu hết người lớn. Nếu bác sĩ đã đặt giới hạn cho bạn, hãy theo giới hạn đó',
      todayTotal: 'Tổng hôm nay: {{value}}',
      selectedDateTotal: 'Tổng {{date}}: {{value}}',
      metricFluid: 'ml',
      imperialFluid: 'fl oz',
      modal: {
        title: 'Thêm nước',
        description: 'Chọn lượng nước bạn đã uống',
      },
      waterEntrySaved: 'Đã lưu lượng nước',
    },
  },
  steps: 'Bước',
  goalSteps: 'Mục tiêu: {{value}} bước',
  activity: 'Hoạt động',
  caloriesBurned: 'Calo đã đốt',
  syncWithAppleHealthTileDescription:
    'Đồng bộ với Apple Health để tự động theo dõi hoạt động, số bước và calo đã đốt',
  syncWithHealthConnectTileDescription:
    'Đồng bộ với Health Connect để tự động theo dõi hoạt động, số bước và calo đã đốt',
  stepTrackerModal: {
    title: 'Theo dõi bước chân',
    dailyGoal: 'Mục tiêu mỗi ngày',
    description: 'Mục tiêu mỗi ngày phù hợp với hầu hết người lớn, và đi ít bước hơn cũng có ích',
    button: 'Đã hiểu',
  },
  addActivity: {
    title: 'Theo dõi hoạt động',
    description: 'Mô tả <bold>loại bài tập</bold> và <bold>thời lượng</bold>',
    inputPlaceholder: 'Ví dụ: đạp xe 45 phút',
    addActivity: 'Thêm hoạt động',
    orSelectFromTheList: 'hoặc chọn từ danh sách',
    gptProgress: 'Đang ước tính cường độ, tính calo...',
    gptErrorTitle: 'Ôi! Không phân tích được',
    gptErrorDescription: 'Có thể mô tả hoạt động chưa rõ, hoặc kết nối internet yếu hay bị ngắt.',
    activitySaved: 'Đã lưu hoạt động',
  },
  physicalActivityDurationModal: {
    description: 'Chọn thời lượng để ghi hoạt động này',
    hrs: 'giờ',
    min: 'phút',
  },
  activityHistory: {
    title: 'Lịch sử hoạt động',
    totalBurnedToday: 'Tổng đã đốt hôm nay: {{value}} kcal',
    totalBurnedOnDate: 'Tổng đã đốt {{date}}: {{value}} kcal',
    today: 'Hôm nay',
    steps: 'Bước',
    stepsKcal: '{{steps}} • {{kcal}} kcal',
  },
  physicalActivities: {
    walking: 'Đi bộ',
    running: 'Chạy bộ',
    cycling: 'Đạp xe',
    elliptical: 'Máy elip',
    traditionalStrengthTraining: 'Tập sức mạnh',
    swimming: 'Bơi lội',
    stairStepper: 'Máy leo cầu thang',
    highIntensityIntervalTraining: 'Tập ngắt quãng (HIIT)',
    jumpRope: 'Nhảy dây',
    yoga: 'Yoga',
    functionalStrengthTraining: 'Tập chức năng',
    mixedCardio: 'Cardio hỗn hợp',
    coreTraining: 'Tập cơ trung tâm',
    indoorRowing: 'Máy chèo thuyền',
    hiking: 'Đi bộ đường dài',
    pilates: 'Pilates',
    dance: 'Nhảy múa',
  },
  appleHealthPermissionsAlert: {
    title: 'Quyền của Apple Health',
    description:
      'Để thay đổi quyền của Apple Health, hãy vào Cài đặt > Ứng dụng > Sức khỏe > Truy cập dữ liệu & thiết bị > Dovu',
    openSettings: 'Mở Cài đặt',
  },
  healthConnectPermissionsAlert: {
    title: 'Quyền của Health Connect',
    description:
      'Để thay đổi quyền, hãy vào ứng dụng Health Connect > Quyền cho ứng dụng > Chọn ứng dụng > Cho phép tất cả',
    openSettings: 'Mở Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'Cần có Health Connect',
    description:
      'Để đồng bộ dữ liệu sức khỏe, bạn cần cài ứng dụng Google Health Connect. Đây là ứng dụng chính thức của Google để chia sẻ dữ liệu sức khỏe an toàn giữa các ứng dụng.',
  },
  photoWeightExampleModal: {
    title: 'Trước khi tiếp tục',
    description:
      'Để theo dõi tiến độ hiệu quả, hãy thường xuyên chụp cận cảnh hoặc toàn thân trước gương hay nhờ người khác chụp giúp',
    goodExample: 'Ví dụ ảnh đẹp',
    gotIt: 'Đã hiểu',
    badExample: 'Ví dụ ảnh chưa đạt',
  },
  goalEqual: 'Mục tiêu = {{value}}',
  burnedKcal: 'Đã đốt: {{kcal}} kcal',
  cheatMealGoal: 'Hôm nay “cheat meal” nên mục tiêu cao hơn nhé!',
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
};
