export const settingsTexts = {
  settings: {
    title: 'Cài đặt',
    viewStatistics: 'Xem thống kê',
    viewAll: 'Xem tất cả',
    healthData: 'Dữ liệu sức khỏe',
    appSettings: 'Cài đặt ứng dụng',
    beginAgain: {
      title: 'Bắt đầu lại',
      alert: {
        title: 'Bắt đầu lại?',
        description:
          'Tiến độ và toàn bộ dữ liệu bạn đã ghi sẽ bị xóa, sau đó mục tiêu calo được tính lại. Bạn có chắc muốn tiếp tục?',
        startFresh: 'Xóa & bắt đầu lại',
      },
    },
    stopFastingTracker: {
      title: 'Dừng theo dõi nhịn ăn',
      alert: {
        title: 'Dừng theo dõi nhịn ăn?',
        description:
          'Kế hoạch nhịn ăn đang chạy sẽ dừng lại. Bạn có thể bắt đầu lại bất cứ lúc nào',
        stopPlan: 'Dừng kế hoạch',
      },
    },
    burnedCalories: {
      title: 'Calo đã đốt',
      description: 'Cộng hoạt động vào mục tiêu hằng ngày',
    },
    metricSystem: {
      title: 'Hệ mét',
      switch: {
        turnOff: 'Tắt để dùng đơn vị hệ Anh',
        turnOn: 'Bật để dùng đơn vị hệ mét',
      },
    },
    language: 'Ngôn ngữ',
    speech: 'Giọng nói',
    account: 'Tài khoản',
    signIn: 'Đăng nhập',
    profile: 'Hồ sơ',
    signOut: 'Đăng xuất',
    wantToSignOut: 'Bạn muốn đăng xuất?',
    other: 'KHÁC',
    rate: 'Đánh giá ứng dụng',
    support: 'Liên hệ hỗ trợ',
    termsConditions: 'Điều khoản & Điều kiện',
    confidentiality: 'Chính sách quyền riêng tư',
    supportError: {
      title: 'Ứng dụng email của bạn chưa được thiết lập',
      openMail: 'Mở email',
    },
    calorieGoal: {
      title: 'Mục tiêu calo',
      description:
        'Khi tự chỉnh mục tiêu calo, hãy nhớ rằng việc này có thể ảnh hưởng đến quá trình giảm cân hoặc mục tiêu sức khỏe chung của bạn.',
      kcalDay: 'kcal/ngày',
      save: 'Lưu',
      alert: {
        title: 'Mục tiêu quá thấp',
        description:
          'Vì lý do sức khỏe, mục tiêu calo mỗi ngày phải từ 1500 kcal trở lên với nữ và 1800 kcal trở lên với nam. Vui lòng chọn mục tiêu cao hơn để tiếp tục.',
        gotIt: 'Đã hiểu',
      },
      unsafe: 'Với mục tiêu mỗi ngày hiện tại, bạn có thể giảm cân nhiều hơn mức tốt cho sức khỏe.',
      raise: 'Tăng lên {{value}}',
      keep: 'Giữ {{value}}',
    },
    fastingReminders: 'Nhắc nhở nhịn ăn',
    macrosView: {
      title: 'Xem macro',
      description: 'Chạm vào linh vật để xem chi tiết macro',
    },
  },
  deleteAccount: {
    title: 'Xóa tài khoản',
    areYouSure: 'Bạn có chắc muốn xóa tài khoản của mình?',
    intro: 'Toàn bộ dữ liệu của bạn trong ứng dụng sẽ bị xóa ngay và không thể khôi phục.',
    deviceTitle: 'Xóa toàn bộ dữ liệu trên thiết bị này?',
    accountStays:
      'Nếu bạn có tài khoản, tài khoản vẫn còn. Để xóa cả tài khoản, hãy đăng nhập trước.',
    signedOutTitle: 'Bạn đã bị đăng xuất',
    signedOutDescription:
      'Tài khoản của bạn chưa bị xóa, và mọi thứ vẫn còn ở đây. Hãy đăng nhập lại rồi xóa tài khoản.',
    errorTitle: 'Đã xảy ra lỗi khi xóa tài khoản của bạn.',
    errorOk: 'Đồng ý',
    errorSupport: 'Hỗ trợ',
    description: 'Ảnh và tài khoản của bạn cũng bị xóa.',
  },
  catReview: 'Bạn để lại một đánh giá nhé? Meo meo...',
  tryNewLook: 'Thử diện mạo mới!',
  customizeYourTracking: 'Tùy chỉnh cách theo dõi',
  customizeYourTrackingFirstDescription:
    'Vịt có bạn mới rồi! Chào hải ly, capybara, gấu trúc, mèo và người ngoài hành tinh nhé.',
  customizeYourTrackingDescriptionSecond2:
    'Chạm nút “Bàn chân” và chọn diện mạo bạn thích — bắt đầu thôi!',
};
