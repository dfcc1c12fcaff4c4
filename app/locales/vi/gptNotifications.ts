export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Chào buổi sáng! 🌞',
    description: 'Ghi lại bữa sáng khi cà phê còn nóng nhé. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Lên kế hoạch trước! 📅',
    description: 'Nghĩ về bữa trưa ngay bây giờ. 🥪 Có món ăn vặt trong túi cũng tốt. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Mang theo món ăn vặt! 🥜',
    description: 'Các loại hạt hay trái cây tốt hơn đồ ăn máy bán hàng. Chuẩn bị ngay nhé. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Chụp trước, ăn sau! 📸',
    description: 'Chụp bữa sáng trước khi bạn bắt đầu ăn. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Trứng hay yến mạch? 🥚',
    description: 'Chọn món nào cũng được, hãy ghi lại và xem bạn no được bao lâu. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Bữa sáng ngon hơn khi có kế hoạch',
    description: 'Hãy sắp xếp các bữa hôm nay, từ miếng đầu đến miếng cuối. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Bữa tối bắt đầu từ bây giờ',
    description: 'Lấy đồ ra khỏi ngăn đá trước khi ra ngoài. 🧊 Tối nay ăn gì nhỉ?',
  },
  gpt_breakfast_8: {
    title: 'Khởi đầu chậm cũng ổn. 🐢',
    description: 'Ăn khi bạn thấy đói, và ghi lại ngay lúc đó. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Chào cơn đói! 👋',
    description: 'Hãy ghi lại bữa sáng trước, rồi nghĩ đến bữa trưa sau. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Hôm nay thèm đồ ngọt? 🍦',
    description: 'Đưa món đó vào kế hoạch và thưởng thức mà không phải đắn đo. 😋',
  },
  gpt_breakfast_11: {
    title: 'Thức dậy & ghi lại! 🌅',
    description: 'Bữa sáng mất vài phút. Ghi lại chỉ mất vài giây. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Tinh thần buổi sáng! 🤙',
    description: 'Quyết định các bữa ăn ngay, trước khi bạn quá đói để chọn. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Nạp năng lượng trước khi đi! 🚴‍♂️',
    description: 'Bữa sáng đầy đủ theo bạn cả buổi sáng. Ghi lại trước đã. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Thêm chút màu sắc! 🌈',
    description: 'Quả mọng, cà chua hay cải bó xôi làm bữa sáng nào cũng ngon hơn. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Bắt đầu với chất đạm! 🍳',
    description: 'Trứng, sữa chua hay đậu trong bữa sáng giúp bạn no lâu hơn. 💪',
  },
  gpt_breakfast_16: {
    title: 'Một ngày bận rộn phía trước! 💼',
    description: 'Chọn bữa trưa ngay bây giờ, đừng để sự bận rộn chọn thay bạn. 📌',
  },
  gpt_breakfast_17: {
    title: 'Đi trước cơn thèm buổi chiều! 🍫',
    description: 'Bỏ bữa dễ làm bạn thèm ăn. Chuẩn bị một món ăn vặt cho lát nữa. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Thử mẹo nhỏ này! 🪄✨',
    description: 'Ghi lại bữa sáng trước khi ăn. Mẹo tí hon mà thành thói quen. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Uống nước trước tiên! 💧🥛',
    description: 'Một ly nước, rồi bữa sáng, rồi ghi nhanh một dòng. ✅',
  },
  gpt_breakfast_20: {
    title: 'Nhớ lý do của bạn.',
    description: 'Hãy nhớ vì sao bạn bắt đầu khi lên kế hoạch cho các bữa hôm nay.',
  },
  gpt_track_calories_1: {
    title: 'Ghi chép nhỏ, cái nhìn lớn! 🧩',
    description: 'Mỗi bữa bạn ghi lại cho thấy rõ hơn cách bạn ăn. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Bạn làm được mà! 💪',
    description: 'Ghi lại các bữa hôm nay, và mục tiêu gần thêm một ngày. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Từng bước một, từng calo một. 📊',
    description: 'Mục tiêu cân nặng đạt được như thế đấy. Ghi lại bữa tiếp theo nhé. 👣',
  },
  gpt_track_calories_4: {
    title: 'Quên ghi một bữa? 🤷',
    description: 'Ghi lại ngay theo trí nhớ. Ước chừng vẫn tốt hơn bỏ trống.',
  },
  gpt_track_calories_5: {
    title: 'Đi dạo thôi! 🚶‍♀️',
    description: 'Rồi ghi lại. Mỗi chút vận động đều là một phần trong ngày của bạn. 👟',
  },
  gpt_track_calories_6: {
    title: 'Dầu ăn cũng tính! 🫒',
    description: 'Một thìa dầu trong chảo cũng đáng kể. Ghi lại cùng món ăn nhé. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Giữ nhịp của bạn! 🥁',
    description: 'Ghi lại ngay sau khi ăn, và chẳng còn gì phải làm bù. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Không cần ngày nào cũng hoàn hảo! 🙂',
    description: 'Một bữa tối thịnh soạn không làm hỏng cả tuần. Ghi lại rồi đi tiếp.',
  },
  gpt_track_calories_9: {
    title: 'Mẹo cho ngày bận rộn! ⚡️',
    description: 'Lưu những món bạn hay ăn, rồi ghi lại chỉ bằng một lần chạm. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Nhìn xem bạn đã đi xa thế nào! 🏔️',
    description: 'Mở thống kê và xem tất cả những ngày bạn đã theo dõi. 📈',
  },
  gpt_track_calories_11: {
    title: 'Tối nay ăn ngoài? 🍝',
    description: 'Chụp đĩa ăn trước miếng đầu tiên, rồi thưởng thức. 📸',
  },
  gpt_track_calories_12: {
    title: 'Không ai chấm điểm nhật ký của bạn. 🤝',
    description: 'Ghi chép trung thực giúp bạn nhiều nhất. Ghi cả bánh quy vào nhé. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Bạn đói? Vậy thì ăn thôi! 🍽️',
    description: 'Nếu chỉ thấy chán, đi dạo một chút sẽ có ích hơn. Ăn gì thì ghi lại nhé.',
  },
  gpt_track_calories_14: {
    title: 'Cứ thế tiến lên! 🚴‍♂️',
    description: 'Chuỗi của bạn dài thêm mỗi ngày bạn ghi lại. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Luôn giữ cảm hứng! 🌈',
    description: 'Thử một loại rau bạn chưa từng nấu, và ghi lại món bạn làm ra. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Linh hoạt hơn là khắt khe! 🤸‍♀️',
    description: 'Chừa chỗ cho những món bạn thích. Kế hoạch như vậy mới giữ được lâu. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Tính cả đồ uống! 🥤',
    description: 'Nước ép, latte, bia: dễ quên mà ghi lại rất nhanh. ☕',
  },
  gpt_track_calories_18: {
    title: 'Tìm ra món giúp bạn no lâu.',
    description: 'Nhật ký của bạn biết đấy. Hãy xem lại vài ngày vừa qua. 👀',
  },
  gpt_track_calories_19: {
    title: 'Kiên nhẫn & tiến bộ! ⏳',
    description: 'Cân nặng lên rồi xuống. Điều quan trọng là thói quen của bạn.',
  },
  gpt_track_calories_20: {
    title: 'Đã ghi đủ chưa? ✅',
    description: 'Thêm những món bạn ăn từ lần ghi trước, để nhật ký hôm nay đầy đủ đến lúc này.',
  },
  features_push_1: {
    title: 'Đến giờ ghi lại bữa ăn 🍽️',
    description: 'Chụp món bạn đang ăn - chỉ vài giây là xong.',
  },
  features_push_1_test_has_log: {
    title: 'Khởi đầu tốt 👌',
    description: 'Bữa đầu tiên đã được ghi lại — ghi bữa tiếp theo khi bạn ngồi vào bàn.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Sắp xong rồi 💪',
    description: 'Bạn đã bắt đầu ghi một bữa ăn. Hãy hoàn tất nào.',
  },
  features_push_1_test_not_started_log: {
    title: 'Bắt đầu khi bạn sẵn sàng',
    description: 'Chỉ một bữa ăn là đủ để kế hoạch của bạn bắt đầu.',
  },
  features_push_3_test_has_log: {
    title: 'Giữ vững thói quen',
    description: 'Hôm qua bạn đã ghi lại. Hôm nay hãy bắt đầu như vậy, từ bữa sáng.',
  },
  features_push_3_test_no_logs: {
    title: 'Ngày mới, khởi đầu mới 🌱',
    description: 'Ghi lại bữa đầu tiên trong ngày — chỉ cần một bức ảnh.',
  },
  features_push_2: {
    title: 'Kế hoạch cân nặng đã sẵn sàng 🎯',
    description: 'Kế hoạch dành riêng cho bạn đang chờ - hãy xem ngay.',
  },
  features_push_3: {
    title: 'Ghi cả hôm nay vào nhật ký 📝',
    description: 'Ghi lại những gì bạn đã ăn, kể cả đồ ăn vặt.',
  },
  features_push_4: {
    title: 'Tò mò về nhịn ăn? 🌙',
    description: 'Ban đêm lo gần hết phần việc - chạm để xem có hợp với bạn không.',
  },
  features_push_5: {
    title: 'Đĩa ăn của bạn = tiến độ 🥗',
    description: 'Theo dõi món trên đĩa - đó là cách bạn biết điều gì hiệu quả.',
  },
  features_push_6: {
    title: 'Ăn uống thông minh 💡',
    description: 'Mẹo ăn uống dành riêng cho bạn đã sẵn sàng - chạm để đọc.',
  },
  features_push_7: {
    title: 'Thấy kết quả sớm hơn 📈',
    description: 'Theo dõi calo, và bạn sẽ sớm biết cần điều chỉnh gì.',
  },
  features_push_8: {
    title: 'Bước lên cân nào ⚖️',
    description: 'Cân mỗi ngày, và những lần lên xuống sẽ thành xu hướng.',
  },
  features_push_9: {
    title: 'Bạn thấy mệt? ⚡',
    description: 'Có thể là do các bữa ăn — hãy ghi lại để tìm hiểu.',
  },
  features_push_10: {
    title: 'Hôm nay một bước là đủ 👣',
    description: 'Hãy bước về phía mục tiêu - kế hoạch sẽ chỉ cho bạn bước nào.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Tuần mới, cân lại nào ⚖️',
      description: 'Ghi lại cân nặng hôm nay và theo dõi tiến độ của bạn.',
    },
    friday: {
      title: 'Xem tiến độ tuần này 📊',
      description: 'Cân ngay để so với Thứ Hai',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Ghi bữa ăn bằng một bức ảnh',
    description: 'Chụp đĩa ăn — Dovu tính calo cho bạn',
  },
  easyTracking_push_1_unfinished: {
    title: 'Sắp được rồi 👍',
    description: 'Chụp ảnh đi — Dovu lo phần tính toán',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Sẵn sàng cho hôm nay?',
    description: 'Chụp bữa sáng và xem kế hoạch {{caloriesTotal}} kcal của bạn',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Bắt đầu với một bức ảnh 📷',
    description: 'Chụp bữa sáng — Dovu tính calo cho bạn',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Hôm nay còn {{caloriesLeft}} kcal',
    description: 'Thêm bữa trưa — một bức ảnh là đủ',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Kế hoạch hôm nay: {{caloriesTotal}} kcal',
    description: 'Một bức ảnh bữa trưa là khởi đầu tốt',
  },
  easyTracking_push_4_active: {
    title: 'Cứ tiếp tục nhé',
    description: 'Chụp bữa sáng và xem {{caloriesTotal}} kcal của hôm nay',
  },
  easyTracking_push_4_lapsed: {
    title: 'Tiếp tục từ chỗ bạn dừng lại',
    description: 'Chụp một bữa ăn để xem {{caloriesTotal}} kcal của hôm nay',
  },
  easyTracking_push_4_never_logged: {
    title: 'Một bức ảnh là đủ 📷',
    description: 'Không gõ chữ, không tìm kiếm — Dovu tính calo',
  },
  easyTracking_push_5_active: {
    title: 'Bữa sáng, một bức ảnh',
    description: 'Ghi giờ chỉ mất vài giây — chụp và xem {{caloriesTotal}} kcal của bạn',
  },
  weightLoss_push_1_not_logged: {
    title: 'Kế hoạch bắt đầu từ một bữa ăn',
    description: 'Ghi một bữa để bắt đầu tiến tới {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Bước đầu tiên đã xong một nửa',
    description: 'Ghi nốt bữa ăn để kế hoạch bắt đầu chạy',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Gần thêm một ngày',
    description: 'Ghi các bữa hôm nay để đi đúng hướng tới {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Hôm nay là ngày tốt để bắt đầu',
    description: 'Bắt đầu ghi hôm nay để đạt {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Bạn đang đi đúng hướng',
    description: 'Ghi bữa trưa để tiếp tục tiến tới {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Đi đúng hướng tới {{goalWeight}}',
    description: 'Ghi bữa trưa và xem hôm nay của bạn thế nào',
  },
  weightLoss_push_4_active: {
    title: 'Nỗ lực của bạn đang tích lũy',
    description: 'Ghi hôm nay để đi đúng hướng tới {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Lỡ một ngày chỉ là một ngày',
    description: 'Ghi một bữa để quay lại đường tới {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Chỉ cần một bữa để bắt đầu',
    description: 'Ghi bữa đó và tiến bước đầu tiên tới {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Thói quen đang hình thành',
    description: 'Tiếp tục ghi để đạt {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Chỉ một bữa nữa là có phát hiện đầu tiên',
    description: 'Ghi bữa đó, và Dovu bắt đầu tìm hiểu cách bạn ăn',
  },
  insights_push_1_unfinished: {
    title: 'Phát hiện đầu tiên đã rất gần',
    description: 'Ghi nốt bữa ăn, và Dovu có thể tìm ra quy luật',
  },
  insights_push_2_logged_yesterday: {
    title: 'Một quy luật đang hình thành',
    description: 'Ghi các bữa hôm nay để thấy rõ hơn',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Các phát hiện đang chờ bạn',
    description: 'Ghi bữa sáng, và Dovu bắt tay vào việc',
  },
  insights_push_3_has_log_today: {
    title: 'Hôm nay còn {{caloriesLeft}} kcal',
    description: 'Ghi bữa trưa để bức tranh đầy đủ hơn',
  },
  insights_push_3_no_log_today: {
    title: 'Hôm nay vẫn là trang giấy trắng',
    description: 'Ghi bữa trưa, và Dovu có thể học từ đó',
  },
  insights_push_4_active: {
    title: 'Đã có dữ liệu hai ngày',
    description: 'Ghi hôm nay, và quy luật sẽ rõ hơn',
  },
  insights_push_4_lapsed: {
    title: 'Các phát hiện đang tạm dừng',
    description: 'Ghi một bữa để có thêm phát hiện',
  },
  insights_push_4_never_logged: {
    title: 'Tò mò bạn thật sự ăn thế nào?',
    description: 'Ghi một bữa, và Dovu sẽ bắt đầu cho bạn biết',
  },
  insights_push_5_active: {
    title: 'Quy luật 3 ngày của bạn đã sẵn sàng',
    description: 'Vào xem Dovu đã tìm thấy gì trong các bữa ăn của bạn',
  },
};
