export const stories = {
  1: {
    title: 'Đường có thật sự hại bạn không?',
    slides: {
      1: {
        title: 'Đường không phải chất độc',
        textOne:
          'Cơ thể bạn chạy bằng glucose, một loại đường đơn. Nó được tạo ra từ trái cây, bánh mì, cơm và sữa, chứ không chỉ từ kẹo.',
        textTwo:
          'Điều quan trọng là bạn ăn bao nhiêu, bao lâu một lần và ăn kèm với gì. Một thìa đường trong cà phê không làm hỏng một ngày tốt.',
      },
      2: {
        title: 'Tự nhiên hay thêm vào?',
        text: 'Đường trong quả táo đi cùng nước và chất xơ, nên vào máu từ từ và làm bạn no. Đường trong nước ngọt hầu như chẳng đi cùng thứ gì: trong một phút bạn có thể uống lượng đường của vài quả táo mà vẫn đói. Vì thế bác sĩ lo về đường thêm vào chứ không phải về trái cây.',
      },
      3: {
        title: 'Đường ẩn ở đâu',
        textOne:
          'Tương cà, sữa chua có vị, granola, sốt salad và trà đá đóng chai thường ngọt hơn bạn cảm nhận.',
        textTwo:
          'Hãy đọc danh sách nguyên liệu. Xi-rô, mật ong, nước ép cô đặc và hầu hết các từ kết thúc bằng “ose” đều là đường. Nếu một trong số đó đứng gần đầu, bạn đang cầm món tráng miệng.',
      },
      4: {
        title: 'Vì sao bạn muốn thêm',
        textOne:
          'Đồ ngọt là năng lượng nhanh, và não thưởng cho bạn khi tìm thấy nó. Điều đó hữu ích khi vị ngọt nghĩa là quả mọng chín. Trước máy bán hàng tự động thì không hẳn.',
        textTwo:
          'Cơn thèm mạnh nhất khi bạn mệt, căng thẳng hoặc đã bỏ bữa. Ngủ đủ và một bữa trưa tử tế có ích hơn ý chí.',
      },
      5: {
        title: 'Cân bằng ngọt ngào',
        textOne:
          'Hãy ăn món tráng miệng sau bữa ăn thay vì ăn riêng. Bạn sẽ thấy đủ với ít hơn, và đường huyết tăng từ từ hơn.',
        textTwo:
          'Hãy giảm từng chút, mỗi tuần bớt một ít trong cà phê. Vị giác sẽ quen dần, và một ngày nào đó lượng cũ sẽ thấy quá ngọt.',
      },
    },
  },
  2: {
    title: 'Nhịn ăn: lầm tưởng và sự thật',
    slides: {
      1: {
        title: 'Lầm tưởng: bạn sẽ chết đói',
        textOne:
          'Không ăn suốt đêm là việc cơ thể bạn làm mỗi ngày. Nó để dành năng lượng từ các bữa ăn chính cho việc này.',
        textTwo:
          'Cơn đói đến từng đợt và thường tự qua đi. Nước, trà hoặc cà phê đen sẽ giúp bạn. Nếu bạn chóng mặt hoặc thấy không khỏe, hãy dừng lại và ăn.',
      },
      2: {
        title: 'Lầm tưởng: mất cơ bắp',
        textOne: 'Nhịn ăn mười sáu giờ không làm bạn mất cơ. Cơ thể dùng đường và mỡ dự trữ trước.',
        textTwo:
          'Cơ mất đi khi bạn ăn quá ít trong nhiều tuần và hầu như không vận động. Hãy ăn đủ chất đạm, và cứ tiếp tục nâng, xách đồ và đi cầu thang bộ.',
      },
      3: {
        title: 'Lầm tưởng: ăn gì cũng được',
        textOne:
          'Nhịn ăn quy định giờ ăn, không phải món ăn. Tám giờ là thừa để ăn lượng khoai tây chiên của cả một ngày.',
        textTwo:
          'Nhịn ăn giúp giảm cân là vì người ta ăn ít hơn trong khung giờ ngắn hơn. Rau củ, chất đạm và ngũ cốc nguyên hạt làm việc đó dễ hơn.',
      },
      4: {
        title: 'Lầm tưởng: càng lâu càng tốt',
        text: 'Một lần nhịn ăn bạn có thể lặp lại đáng giá hơn một lần phi thường khiến bạn sợ. Nhiều người thấy ổn với mười hai đến mười sáu giờ, một nửa là lúc ngủ. Nhịn ăn quá lâu có thể làm bạn yếu đi và kết thúc bằng việc càn quét tủ lạnh. Chỉ thử khi bác sĩ của bạn đồng ý.',
      },
      5: {
        title: 'Sự thật: không dành cho mọi người',
        textOne:
          'Nhịn ăn không dành cho trẻ em và thanh thiếu niên, người mang thai hoặc cho con bú, hay bất cứ ai từng bị rối loạn ăn uống.',
        textTwo:
          'Nếu bạn bị tiểu đường hoặc uống thuốc cùng bữa ăn, hãy hỏi bác sĩ trước. Và nếu nhịn ăn không hợp với bạn, ăn uống đều đặn cũng đưa bạn đến mục tiêu.',
      },
    },
  },
  3: {
    title: 'Vì sao nên ăn cùng người thân yêu',
    slides: {
      1: {
        title: 'Hơn cả món ăn',
        textOne:
          'Một bữa ăn chung là một khoảng nghỉ, một cuộc trò chuyện và một lý do để ngồi xuống. Món trên đĩa gần như là chuyện thứ hai.',
        textTwo:
          'Không cần tiệc tùng. Súp và bánh mì cùng người bạn quý đã là một buổi tối đẹp, và chẳng ai nhớ khăn ăn có đồng bộ không.',
      },
      2: {
        title: 'Bạn ăn chậm lại',
        text: 'Khó mà vừa nói chuyện vừa ăn ngấu nghiến. Giữa hai câu chuyện, đôi đũa được nghỉ, và dạ dày có thời gian báo cho não rằng đã đủ. Việc đó mất một lúc, còn đĩa ăn một mình trước màn hình thường đã hết từ trước đó.',
      },
      3: {
        title: 'Bạn nấu ngon hơn',
        textOne:
          'Ít ai nướng cả khay rau củ chỉ cho riêng mình. Với hai hay bốn người, tự nhiên lại đáng làm.',
        textTwo:
          'Hãy chia sẻ cả việc bếp núc. Người thái, người khuấy, người dọn bàn. Các bạn học mẹo của nhau, và có thể còn dư cho bữa trưa mai.',
      },
      4: {
        title: 'Trẻ em đang quan sát',
        textOne:
          'Trẻ học ăn bằng cách nhìn người khác. Cha mẹ ăn bông cải xanh ngon lành thuyết phục hơn mọi bài giảng về nó.',
        textTwo:
          'Hãy để trẻ tự lấy và quyết định ăn bao nhiêu. Món mới thường phải thử nhiều lần, nên cứ tiếp tục mời mà không ép.',
      },
      5: {
        title: 'Không mời điện thoại',
        text: 'Hãy để điện thoại ở phòng khác, hoặc ít nhất là úp xuống. Vài phút đầu hơi lạ, rồi mọi người bắt đầu trò chuyện. Nếu bạn muốn ghi bữa ăn, hãy chụp ảnh trước khi ngồi xuống. Mọi thứ khác trong máy có thể đợi đến khi đĩa sạch.',
      },
      6: {
        title: 'Bắt đầu với một bữa',
        textOne:
          'Nếu lịch của mọi người không khớp, hãy chọn một bữa cố định mỗi tuần. Bữa sáng Chủ Nhật cũng quý như bữa tối.',
        textTwo:
          'Bạn sống một mình? Hãy mời hàng xóm, ăn trưa cùng đồng nghiệp, hoặc gọi cho bạn bè khi cả hai cùng nấu. Có người ăn cùng là chuyện lên kế hoạch, như đi chợ vậy.',
      },
    },
  },
  4: {
    title: 'Chọn đồ ăn vặt thông minh thế nào?',
    slides: {
      1: {
        title: 'Bạn có đói không?',
        textOne:
          'Trước khi mở tủ, hãy tự hỏi bây giờ bạn có muốn ăn một quả táo không. Nếu có, bạn đang đói thật.',
        textTwo:
          'Nếu chỉ bánh quy mới được, có thể bạn mệt, chán hoặc khát. Hãy uống một ly nước, hít thở vài phút ngoài trời rồi xem mình thấy sao.',
      },
      2: {
        title: 'Hãy nghĩ theo cặp',
        textOne:
          'Một món ăn vặt tốt có hai phần: thứ gì đó có chất xơ và thứ gì đó có đạm hoặc chất béo. Cùng nhau, chúng giúp bạn no đến bữa tối.',
        textTwo:
          'Hãy thử táo và bơ đậu phộng, cà rốt và sốt hummus, quả mọng và sữa chua, hoặc bánh quy giòn và phô mai. Mỗi món chỉ mất chừng một phút.',
      },
      3: {
        title: 'Chú ý khẩu phần',
        textOne:
          'Các loại hạt là thực phẩm tuyệt vời, và rất dễ ăn quá tay. Một nắm nhỏ là món ăn vặt, còn nửa túi là một bữa ăn.',
        textTwo:
          'Hãy cho phần của bạn ra bát và cất túi đi. Bạn sẽ thấy ngon hơn là ăn thẳng từ túi, vì bạn nhận ra mình đang ăn.',
      },
      4: {
        title: 'Đừng để bị lừa',
        textOne:
          'Nhiều loại thanh dinh dưỡng, sinh tố và rau củ sấy trông lành mạnh mà gần như kẹo. Mặt trước bao bì là quảng cáo.',
        textTwo:
          'Hãy lật mặt sau. Danh sách ngắn gồm những nguyên liệu có trong bếp là dấu hiệu tốt. Nhiều chất xơ và đạm hơn đường cũng vậy.',
      },
      5: {
        title: 'Để trong tầm tay',
        textOne:
          'Ta ăn thứ ta thấy đầu tiên. Hãy để trái cây trên bàn và rau củ đã cắt ở phía trước tủ lạnh. Bánh quy có thể ở trên kệ cao nhất.',
        textTwo:
          'Mang theo gì đó cho những ngày dài, như các loại hạt, chuối hoặc trứng luộc. Rẻ hơn tiệm bánh, và bạn đã chọn đúng từ trước.',
      },
    },
  },
  5: {
    title: 'Kết thúc nhịn ăn nhẹ nhàng',
    slides: {
      1: {
        title: 'Từ từ thôi',
        textOne:
          'Sau nhiều giờ không ăn, dạ dày muốn một khởi đầu êm ái. Hãy bắt đầu bằng một ly nước và một phần nhỏ.',
        textTwo:
          'Ăn chậm và đợi vài phút trước khi lấy thêm. Có thể bạn cần ít hơn nhiều so với đôi mắt đang đói tưởng.',
      },
      2: {
        title: 'Những miếng đầu tiên tốt',
        text: 'Hãy chọn món mềm và đơn giản: sữa chua với quả mọng, trứng bác, cháo yến mạch, súp rau củ, hoặc chuối kèm ít hạt dinh dưỡng. Chúng dễ tiêu và có thêm chút đạm hoặc chất xơ. Một bữa chính có thể đến sau đó một giờ, khi cơn thèm ăn đã dịu.',
      },
      3: {
        title: 'Món có thể đợi',
        textOne: 'Đồ chiên, gia vị cay và cả đống rau sống có thể làm bạn đau quặn khi bụng rỗng.',
        textTwo:
          'Đồ ngọt và nước ép làm đường huyết vọt lên rồi tụt xuống, và bạn sẽ sớm đói lại. Rượu bia cũng ngấm mạnh hơn, nên hãy để sau hoặc bỏ hẳn.',
      },
      4: {
        title: 'Chuẩn bị từ trước',
        text: 'Lúc tệ nhất để quyết định ăn gì là khi bạn đã được phép ăn. Hãy chuẩn bị bữa đầu tiên khi còn thoải mái: ngâm yến mạch từ tối, luộc vài quả trứng, hoặc cấp đông súp theo phần. Khi đó, lúc hết nhịn ăn là niềm vui chứ không phải tình huống khẩn cấp.',
      },
      5: {
        title: 'Các bữa sau đó',
        textOne:
          'Bạn không phải ăn bù cho những giờ đã qua. Hãy ăn các bữa bình thường đến khi no vừa phải.',
        textTwo:
          'Để rau củ chiếm nửa đĩa, rồi thêm đạm, ngũ cốc nguyên hạt và một chút dầu. Bạn sẽ ngủ ngon hơn và lần nhịn ăn sau dễ bắt đầu hơn.',
      },
    },
  },
  6: {
    title: 'Ăn ngon và yêu bản thân hơn',
    slides: {
      1: {
        title: 'Món ăn không phải bài thi',
        textOne:
          'Bạn không tốt hơn vì ăn salad, và không tệ đi vì ăn khoai tây chiên. Món ăn không phán xét bạn.',
        textTwo:
          'Người buông bỏ cảm giác tội lỗi thường thấy dễ ăn uống lành mạnh hơn. Không có gì để chống lại, cũng không có gì phải chuộc lỗi.',
      },
      2: {
        title: 'Món ăn nâng tâm trạng bạn',
        textOne:
          'Não cần nguồn năng lượng đều đặn. Ăn đúng bữa giúp bạn tránh giờ run rẩy, cáu kỉnh trước bữa tối.',
        textTwo:
          'Cá, các loại hạt, đậu và rau lá xanh mang đến chất liệu tạo nên não và thần kinh.',
        textThree:
          'Và nấu một bữa tối tử tế chỉ cho riêng mình nói lên rằng bạn xứng đáng được chăm chút.',
      },
      3: {
        title: 'Lời hứa nhỏ cũng đáng kể',
        textOne:
          'Sự tự tin lớn lên khi bạn giữ lời với chính mình. Vì vậy, hãy hứa những điều bạn giữ được cả vào ngày tồi tệ.',
        textTwo:
          '“Có rau trong mỗi bữa tối” là được. “Không bao giờ ăn sô cô la nữa” thì không. Mỗi lời hứa nhỏ bạn giữ được làm lời hứa sau dễ hơn một chút.',
      },
      4: {
        title: 'Để ý lời bạn nói',
        textOne:
          'Hãy lắng nghe cách bạn nói với bản thân sau một bữa ăn lớn. Bạn có nói thế với một người bạn không?',
        textTwo:
          'Hãy thử dùng sự thật thay cho lời phán xét. “Tôi đã ăn nhiều hơn mức cần, và tôi đang căng thẳng” là điều bạn có thể xử lý. “Tôi không có kỷ luật” thậm chí không đúng.',
      },
      5: {
        title: 'Thước đo của riêng bạn',
        textOne:
          'Những cơ thể trên mạng đã được tạo dáng, chiếu sáng và chỉnh sửa. So sánh mình với họ là trò chơi không ai thắng.',
        textTwo:
          'Hãy so với chính bạn của tháng trước. Bạn có ngủ ngon hơn không? Cầu thang có thấy ngắn hơn không? Đó cũng là kết quả, và không chiếc cân nào cho thấy điều đó.',
      },
      6: {
        title: 'Hãy đứng về phía mình',
        textOne:
          'Sẽ có những ngày chẳng gì theo kế hoạch. Chúng là một phần của mọi thay đổi bền lâu.',
        textTwo:
          'Hãy ăn bữa tiếp theo như không có gì xảy ra. Nếu suy nghĩ về món ăn hay cơ thể chiếm phần lớn ngày của bạn, hãy nói chuyện với người bạn tin tưởng hoặc bác sĩ. Đó cũng là sức mạnh.',
      },
    },
  },
  7: {
    title: 'Cách đi chợ lành mạnh',
    slides: {
      1: {
        title: 'Ăn trước, đi chợ sau',
        textOne:
          'Bụng rỗng làm đầy giỏ hàng. Khi đói, thứ gì cũng có vẻ là ý hay, nhất là những thứ ăn được ngay trên xe.',
        textTwo:
          'Hãy ăn nhẹ trước khi đi. Đó là cách rẻ nhất để mang về ít bánh quy hơn, mà chẳng cần chút ý chí nào.',
      },
      2: {
        title: 'Viết danh sách',
        textOne:
          'Lên kế hoạch ba bốn bữa tối, xem trong tủ lạnh đã có gì và viết ra phần còn lại. Danh sách sẽ nghĩ thay bạn.',
        textTwo:
          'Để trống một buổi tối cho đồ còn thừa. Bạn sẽ vứt đi ít hơn, và sẽ thấy may vào ngày mọi việc đều kéo dài.',
      },
      3: {
        title: 'Bắt đầu từ rau xanh',
        textOne:
          'Hãy bắt đầu ở quầy rau quả và chất đầy phần lớn giỏ ở đó. Thứ đang vào mùa ngon nhất và rẻ hơn.',
        textTwo:
          'Hãy chọn một thứ bạn hiếm khi mua. Một củ thì là tây hay một túi đậu lăng có thể làm mới thực đơn nhàm chán.',
      },
      4: {
        title: 'Đồ đông lạnh cũng tốt',
        textOne:
          'Rau đông lạnh được hái lúc chín và cấp đông ngay sau đó, nên giữ được phần lớn vitamin. Chúng cũng kiên nhẫn chờ đến khi bạn cần.',
        textTwo: 'Đậu, cà chua và cá đóng hộp cũng vậy. Hãy chọn loại không thêm đường và ít muối.',
      },
      5: {
        title: 'Đọc mặt sau',
        textOne:
          'Nguyên liệu được liệt kê theo khối lượng, nhiều nhất đứng đầu. Ba thứ đầu tiên cho bạn biết gần hết điều cần biết.',
        textTwo:
          'Để so sánh hai sản phẩm, hãy xem giá trị trên 100 gam. Khẩu phần ghi trên bao bì thường nhỏ hơn khẩu phần thật của bất cứ ai.',
      },
      6: {
        title: 'Để ở nhà dễ hơn',
        textOne:
          'Thứ không có trong bếp thì không thể gọi bạn lúc nửa đêm. Nếu khó cưỡng kem lạnh, hãy mua một cây khi bạn thấy thèm.',
        textTwo:
          'Rửa và cắt sẵn ít rau ngay khi về nhà. Mười phút bây giờ, và lựa chọn lành mạnh là lựa chọn nhanh cả tuần.',
      },
    },
  },
  8: {
    title: 'Nên bỏ bữa sáng hay bữa tối?',
    slides: {
      1: {
        title: 'Câu trả lời ngắn',
        text: 'Hãy bỏ bữa mà bạn ít nhớ hơn. Nếu bạn nhịn ăn mười sáu giờ, thường phải bớt một bữa chính, và cả hai cách đều có thể hiệu quả. Điều quyết định cuối cùng là khẩu vị, công việc và những người bạn thích ăn cùng. Kế hoạch hợp với cuộc sống của bạn là kế hoạch mà tháng sau bạn vẫn theo.',
      },
      2: {
        title: 'Không ăn sáng',
        textOne:
          'Cách này hợp nếu bạn không bao giờ đói vào buổi sáng. Cà phê hoặc trà không sữa không đường giúp bạn đợi đến bữa đầu tiên muộn hơn.',
        textTwo:
          'Bạn vẫn ăn tối cùng gia đình hoặc bạn bè. Chỉ cần bữa trưa là một bữa tử tế, nếu không buổi tối dễ thành một trận ăn vặt dài.',
      },
      3: {
        title: 'Không ăn tối',
        textOne:
          'Cách này hợp với người dậy sớm và thức dậy đã đói. Bạn ăn khi đang hoạt động và đi ngủ với cái bụng nhẹ.',
        textTwo:
          'Cơ thể cũng xử lý tinh bột tốt hơn một chút vào đầu ngày. Cái khó là giao tiếp, vì hầu hết lời mời đều vào buổi tối.',
      },
      4: {
        title: 'Lắng nghe ngày của bạn',
        textOne:
          'Bạn có tập buổi sáng không? Khi đó bữa sáng sau tập sẽ tốt cho bạn. Bạn có làm việc muộn không? Khi đó bữa cuối quá sớm sẽ khó khăn.',
        textTwo:
          'Hãy thử một cách trong một hai tuần, và ghi lại bạn ngủ, làm việc và cảm thấy thế nào. Rồi thử cách kia. Ghi chép của bạn hơn mọi quy tắc.',
      },
      5: {
        title: 'Không bỏ bữa nào cũng tốt',
        text: 'Bạn không phải bỏ bữa nào để giảm cân. Ba bữa nhỏ hơn mỗi ngày có thể cho cùng kết quả, và với nhiều người thì dễ sống hơn. Nếu bỏ bữa khiến bạn nghĩ đến đồ ăn cả ngày, đó là lý do tốt để chọn cách khác.',
      },
      6: {
        title: 'Để cách này hiệu quả',
        textOne:
          'Giữ giờ ăn gần như nhau mỗi ngày, kể cả cuối tuần. Cơn đói sẽ quen lịch trong khoảng một tuần.',
        textTwo:
          'Hãy thêm đạm và rau củ vào các bữa còn lại, vì giờ chúng phải làm nhiều việc hơn. Và uống đủ nước, vì cơn khát hay giả làm cơn đói.',
      },
    },
  },
  9: {
    title: 'Uống nước khi ăn có tốt không?',
    slides: {
      1: {
        title: 'Lời cảnh báo cũ',
        textOne:
          'Có lẽ bạn từng nghe rằng uống nước trong bữa ăn làm loãng dịch vị và hại tiêu hóa. Nghe có vẻ hợp lý.',
        textTwo:
          'Nhưng dạ dày không phải cái ly với hỗn hợp cố định. Nó tạo đủ axit cho bữa ăn, và một ly nước không ngăn nó làm việc.',
      },
      2: {
        title: 'Nước làm gì',
        text: 'Nước làm mềm thức ăn và giúp nó di chuyển. Nước cũng tạo khoảng nghỉ: một ngụm giữa các miếng làm bạn chậm lại, và bạn sớm nhận ra mình đã no. Nếu bạn ăn nhiều chất xơ, bạn càng cần nước, vì chất xơ chỉ làm được việc khi có gì đó để thấm.',
      },
      3: {
        title: 'Trước bữa ăn',
        textOne:
          'Một ly nước ngay trước khi ăn có thể làm dịu cơn đói. Nhờ vậy một số người ăn ít hơn một chút.',
        textTwo:
          'Mẹo đơn giản này không có hại với hầu hết chúng ta. Nếu uống nhiều làm bạn đầy bụng, hãy uống từng ngụm nhỏ, chia đều trong ngày.',
      },
      4: {
        title: 'Để ý lượng calo',
        textOne:
          'Nước ép, nước ngọt, bia và cà phê ngọt có calo mà hầu như không làm no. Hai ly trong bữa tối có thể bằng một phần ăn thêm.',
        textTwo:
          'Hãy để nước lọc là đồ uống hằng ngày, còn những thứ khác là món thưởng. Chanh, bạc hà hay dưa chuột giúp ích nếu nước lọc làm bạn chán.',
      },
      5: {
        title: 'Cà phê và trà',
        textOne:
          'Cà phê và trà đen hoặc trà xanh làm cơ thể khó hấp thu sắt từ thực vật. Điều này quan trọng nếu bạn thiếu sắt.',
        textTwo:
          'Hãy uống chúng sau bữa ăn chừng một giờ. Một chút nước cam hay ớt chuông ăn cùng đậu lăng thì ngược lại, giúp hấp thu sắt.',
      },
      6: {
        title: 'Vậy thì, cạn ly!',
        text: 'Hãy uống trong bữa ăn nếu bạn thích, và không uống nếu bạn không muốn. Cơn khát là người dẫn đường tốt vào hầu hết các ngày. Vào ngày nóng, khi tập luyện và khi có tuổi, hãy uống một chút trước khi thấy khát. Nếu bác sĩ đã đặt giới hạn cho bạn, hãy theo giới hạn đó.',
      },
    },
  },
  10: {
    title: 'Nhịn ăn làm gì cho cơ thể và tinh thần',
    slides: {
      1: {
        title: 'Những giờ đầu tiên',
        textOne:
          'Sau bữa ăn, cơ thể sống bằng thứ bạn vừa ăn và cất phần còn lại. Insulin, hormone lo việc cất trữ, đang ở mức cao.',
        textTwo:
          'Vài giờ sau, nó giảm xuống và đường tới nguồn dự trữ mở ra. Bạn sẽ không thấy gì nhiều, có lẽ trừ tiếng bụng sôi.',
      },
      2: {
        title: 'Bước chuyển lớn',
        textOne:
          'Khi đường dự trữ trong gan cạn dần, cơ thể đốt nhiều mỡ hơn. Với nhiều người, điều đó bắt đầu sau khoảng mười hai giờ.',
        textTwo:
          'Một phần mỡ biến thành ketone, thứ não có thể dùng làm nhiên liệu. Việc này đến sớm hay muộn tùy vào bữa cuối và mức vận động của bạn.',
      },
      3: {
        title: 'Đến giờ dọn dẹp',
        textOne:
          'Tế bào tháo rời những phần đã cũ và dùng lại chúng. Nhịn ăn dường như thúc đẩy việc dọn dẹp đó, ít nhất là ở động vật.',
        textTwo:
          'Nhịn ăn hằng ngày có tác dụng đến đâu ở người vẫn đang được nghiên cứu. Đó là một ý hay, nhưng không phải lý do để nhịn đói lâu hơn mức bạn thấy ổn.',
      },
      4: {
        title: 'Đầu óc minh mẫn hơn?',
        textOne:
          'Một số người thấy tỉnh táo và tập trung khi nhịn ăn. Người khác thì đau đầu và dễ cáu, nhất là trong tuần đầu.',
        textTwo:
          'Cả hai đều thường gặp. Hãy uống đủ nước, và chọn thời gian nhịn ăn ngắn hơn nếu vẫn không hết. Nếu bạn run rẩy, choáng váng hoặc lú lẫn, hãy dừng nhịn ăn và ăn ngay thứ gì đó ngọt.',
      },
      5: {
        title: 'Cơn thèm ăn dịu hơn',
        textOne:
          'Giờ giấc cố định chấm dứt câu hỏi triền miên có nên ăn chút gì không. Với nhiều người, đó là phần tuyệt nhất.',
        textTwo:
          'Bạn cũng học được rằng cơn đói không phải báo động. Nó đến, nó đi, và bạn quyết định phải làm gì. Điều đó giúp ích cả trong những ngày không nhịn ăn.',
      },
    },
  },
};
