export const fastingTexts = {
  fasting: {
    title: 'Nhịn ăn',
    plan: 'Kế hoạch {{value}}',
    yourFasts: 'Các lần nhịn ăn của bạn',
    hereWillBeYourFastingHistory: 'Lịch sử nhịn ăn của bạn sẽ hiện ở đây',
    startFast: 'Bắt đầu nhịn ăn',
    endFast: 'Kết thúc nhịn ăn',
    youFastEndsIn: 'Nhịn ăn kết thúc sau',
    extraFastingTime: 'Thời gian nhịn ăn thêm',
    youFastedFor: 'Bạn đã nhịn ăn được',
    untilNextFasting: 'Bắt đầu nhịn ăn sau',
    sinceLastFasting: 'Từ lần nhịn ăn trước',
    timeToFast: 'Đến giờ nhịn ăn',
    fastingUntil: 'Nhịn ăn {{fastingHours}} giờ, đến {{fastingUntil}}',
    fastingEnded: 'Nhịn ăn {{fastingHours}} giờ, kết thúc: {{fastingUntil}}',
    eatingUntil: 'Ăn trong {{eatingHours}} giờ, đến {{eatingUntil}}',
    eatingEnded: 'Ăn trong {{eatingHours}} giờ, kết thúc: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}} giờ nữa cơ thể chuyển sang đốt mỡ',
    yourBodySwitchesToFatBurning: 'Cơ thể bạn chuyển sang đốt mỡ',
    fatBurningHours: 'Đã đốt mỡ ~{{hours}} giờ',
    enjoyYourMealsAndStart: 'Hãy ăn ngon miệng và bắt đầu nhịn ăn khi bạn sẵn sàng',
    startFastWhenYouReady: 'Bắt đầu nhịn ăn khi bạn sẵn sàng',
    nowEat: '🍎 Ăn thôi!',
    nowFast: '🔥 Nhịn ăn!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Bật thông báo</bold> để đạt mục tiêu nhịn ăn của bạn',
    fastingPlans: 'Các kế hoạch nhịn ăn',
    modals: {
      intro: {
        title: 'Buổi tối là lúc tốt nhất để bắt đầu nhịn ăn',
        gotIt: 'Đã hiểu',
        description:
          'Bỏ một bữa chính và để đêm lo phần còn lại. Bạn sẽ ngủ qua quãng dài nhất của lần nhịn ăn.',
      },
      fastingStartTime: {
        title: 'Giờ nhịn ăn bắt đầu khi bạn ăn xong bữa cuối',
        todayAt: 'Hôm nay lúc {{at}}',
        anotherTime: 'Giờ khác',
      },
      lastEating: {
        title: 'Bạn ăn miếng cuối cùng lúc nào?',
        description: 'Đây sẽ là giờ bắt đầu lần nhịn ăn sắp tới của bạn',
      },
      fastingEnd: {
        title: 'Bạn hết nhịn ăn lúc nào?',
        description: 'Đây sẽ là giờ bắt đầu khung giờ ăn',
        recordFast: 'Ghi lần nhịn ăn',
      },
      fastingLessGoal: {
        description: 'Bạn chưa đạt mục tiêu. Bạn có chắc muốn kết thúc lần nhịn ăn này?',
      },
      fastingLess9: {
        description:
          'Nếu khoảng cách giữa các bữa dưới 9 giờ, đó không được tính là nhịn ăn và sẽ không có trong lịch sử của bạn.',
        cancelThisFast: 'Hủy lần nhịn ăn này',
      },
      longFasting: {
        title: 'Nhịn ăn rất lâu',
        description:
          'Có đúng là bạn đã nhịn ăn suốt {{hours}} giờ qua? Nhịn ăn lâu như vậy cần có bác sĩ theo dõi.',
        yes: 'Đúng',
      },
    },
    endThisFast: 'Kết thúc lần nhịn ăn này?',
    continueFast: 'Tiếp tục nhịn ăn',
    changeEndTime: 'Đổi giờ kết thúc',
    totalFastingTime: 'Tổng thời gian nhịn ăn',
    hrsMin: '<mono>{{hrs}}</mono> giờ  <mono>{{min}}</mono> phút',
    fatBurnDuration: '~{{hours}}<mono>{{minutes}}</mono> phút 🔥 đốt mỡ',
    hrs: '<mono>{{hours}}</mono> giờ  ',
    goalNotReached: 'Bạn chưa đạt mục tiêu nhịn ăn gián đoạn',
    great: 'Tuyệt vời!',
    alert: {
      title: 'Bạn có chắc muốn ghi món ăn?',
      description: 'Bạn đang trong khung giờ nhịn ăn gián đoạn',
    },
    notifications: {
      fasting: {
        completeTitle: 'Đã hết giờ nhịn ăn💯',
        completeDescription: 'Bữa ăn đã được mở khóa',
      },
      eating: {
        completeTitle: 'Đến giờ nhịn ăn🔥',
        completeDescription: 'Bắt đầu nhịn ăn để đạt kết quả bạn mong muốn',
      },
    },
    onboarding: {
      title: 'Nhịn ăn gián đoạn',
      pages: {
        about: {
          title: 'Nhịn ăn là chuyện ăn khi nào, không phải ăn gì',
          include: 'Gồm cả',
          sleepTime: 'Giờ ngủ',
          fastingPeriod: 'Giờ nhịn ăn',
          avoidConsuming: 'Tránh nạp calo',
          eatingPeriod: 'Giờ ăn',
          enjoyMeals: 'Ăn ngon miệng',
          supportedBy: 'Được <bold>16.473</bold> chuyên gia ủng hộ',
          description:
            'Nhịn ăn gián đoạn là cách ăn có lịch trình, luân phiên giữa giờ nhịn ăn và giờ ăn',
          weOffer: 'Những gì bạn thấy ở đây dựa trên khoa học và được điều chỉnh cho bạn',
        },
        stages: {
          title: 'Các giai đoạn của giờ nhịn ăn',
          description: 'Khi nhịn ăn, cơ thể trải qua nhiều giai đoạn',
          '11ofFasting': 'Nhịn ăn 11–12 giờ',
          transition: 'Chuyển sang chế độ nhịn ăn',
          '12ofFasting': 'Nhịn ăn 12+ giờ',
          deepFasting: 'Nhịn ăn sâu & ketosis',
          whenTheBody: 'Khi cơ thể dùng hết glucose từ bữa ăn cuối, nó chuyển sang nguồn mỡ dự trữ',
          theBodyEnters:
            'Cơ thể bạn dần biến mỡ thành thể ketone và dùng chúng làm năng lượng. Thường phải hơn một ngày mới vào trạng thái ketosis hoàn toàn.',
          rememberThat:
            'Với bạn, các giai đoạn này có thể đến sớm hoặc muộn hơn. Đừng nhịn ăn nếu bạn dưới 18 tuổi, đang mang thai, đang cho con bú hoặc từng bị rối loạn ăn uống; nếu bạn bị tiểu đường hoặc đang dùng thuốc, hãy hỏi bác sĩ trước.',
        },
        plans: {
          title: 'Chọn kế hoạch nhịn ăn của bạn',
          descriptionTwo: 'Bạn nhịn ăn, bạn đặt luật. Hãy chọn cách hợp với bạn nhất',
          recommended: 'Khuyến nghị',
          sixteenEight:
            'Kế hoạch phổ biến và cân bằng nhất. Nhịn ăn 16 giờ, ăn trong 8 giờ. Nhịp độ nhẹ nhàng để làm quen mà không căng thẳng',
          fourteenTen: 'Làm quen nhẹ nhàng: nhịn ăn 14 giờ, ăn trong khung 10 giờ',
          twentyFour: 'Nhịn ăn 20 giờ. 1–2 bữa mỗi ngày trong khung 4 giờ',
          twentyTwoTwo: 'Nhịn ăn 22 giờ. Một bữa mỗi ngày trong khung 2 giờ',
        },
        schedule: {
          title: 'Lịch nhịn ăn của bạn',
          fasting: 'Nhịn ăn',
          eating: 'Ăn',
          eatingWindowStart: 'Giờ bắt đầu ăn',
          mostOften:
            'Hầu hết mọi người bỏ bữa sáng hoặc bữa tối, hoặc chỉ ăn một hai bữa mỗi ngày, tùy kế hoạch. Để biết nên bỏ bữa nào, trước hết hãy chọn giờ của bữa đầu tiên.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Làm quen nhẹ nhàng: nhịn ăn 14 giờ, ăn trong khung 10 giờ',
    },
    sixteenEight: {
      description: 'Kế hoạch phổ biến nhất của chúng tôi! Nhịn ăn 16 giờ, ăn trong 8 giờ',
    },
    twentyFour: {
      description: 'Nhịn ăn 20 giờ. 1–2 bữa mỗi ngày trong khung 4 giờ',
    },
    twentyTwoTwo: {
      description: 'Nhịn ăn 22 giờ. Một bữa mỗi ngày trong khung 2 giờ',
    },
    sixOne: {
      description: 'Một ngày nhịn ăn mỗi tuần. Không quá 500 calo trong ngày nhịn ăn',
    },
    fiveTwo: {
      description: 'Hai ngày nhịn ăn mỗi tuần. Nghỉ hai ngày giữa các lần. Đừng quên uống nước',
    },
  },
};
