import { otherOption, type Section, unansweredMessage } from './questionTypes'

/** Questions about the company's address and management. */
export const governance: Section[] = [
  {
    title: 'I. Địa chỉ doanh nghiệp',
    blocks: [
      {
        title: 'Địa chỉ thực tế có trùng với địa chỉ trên ĐKKD/nhà xưởng/kho hàng/văn phòng đại diện không?',
        isRequired: true,
        questions: [
          {
            key: 'question1',
            kind: 'one',
            requiredMessage: unansweredMessage,
            options: [
              { label: 'Trùng khớp' },
              {
                label: 'Không trùng khớp',
                texts: [
                  {
                    name: 'answer2Text',
                    placeholder: 'Nhập lý do và địa chỉ thực tế',
                    maxLength: 500,
                    lines: 2,
                    requiredMessage: 'Lý do không được để trống!',
                  },
                ],
              },
            ],
          },
        ],
      },
    ],
  },
  {
    title: 'II. Năng lực quản trị doanh nghiệp',
    blocks: [
      {
        title: 'Người điều hành chính của doanh nghiệp là ai?',
        isRequired: true,
        questions: [
          {
            key: 'question2',
            kind: 'one',
            requiredMessage: unansweredMessage,
            options: [
              { label: 'Người đại diện theo pháp luật' },
              {
                label: 'Cổ đông/Thành viên góp vốn',
                texts: [
                  {
                    name: 'answer2Text',
                    placeholder: 'Tên cổ đông/Thành viên',
                    maxLength: 100,
                    requiredMessage: 'Cổ đông/thành viên góp vốn không được để trống!',
                  },
                ],
              },
              {
                label: 'Người khác',
                texts: [
                  {
                    name: 'answer3Text1',
                    placeholder: 'Tên',
                    maxLength: 100,
                    requiredMessage: 'Tên người điều hành không được để trống!',
                  },
                  {
                    name: 'answer3Text2',
                    placeholder: 'Chức vụ',
                    maxLength: 100,
                    requiredMessage: 'Chức vụ người điều hành không được để trống!',
                  },
                ],
              },
            ],
          },
        ],
      },
      {
        title: 'Kinh nghiệm của người điều hành trong ngành',
        isRequired: true,
        questions: [
          {
            key: 'question3',
            kind: 'one',
            requiredMessage: unansweredMessage,
            options: [
              { label: 'Chưa có kinh nghiệm' },
              {
                label: 'Đã có kinh nghiệm',
                texts: [
                  {
                    name: 'answer2Text',
                    placeholder: 'Số năm kinh nghiệm',
                    maxLength: 10,
                    isNumber: true,
                    requiredMessage: 'Số năm kinh nghiệm không được để trống!',
                  },
                ],
              },
            ],
          },
        ],
      },
      {
        title: 'Dấu hiệu cảnh báo khác về chủ doanh nghiệp (nếu có)',
        questions: [
          {
            key: 'question4',
            kind: 'several',
            options: [
              { label: 'Các cổ đông/thành viên góp vốn có quan hệ gia đình với nhau' },
              { label: 'Thay đổi người đại diện theo pháp luật từ 2 lần trở lên trong vòng 12 tháng' },
              {
                label:
                  'Người đại diện theo pháp luật từng đại diện cho doanh nghiệp đã ngừng hoạt động hoặc nợ thuế',
              },
              otherOption({
                name: 'answer4Text',
                placeholder: 'Nhập nội dung khác',
                maxLength: 5000,
                lines: 4,
              }),
            ],
          },
        ],
      },
    ],
  },
]
