export const genders = [
  { key: 'MALE', value: 'Nam' },
  { key: 'FEMALE', value: 'Nữ' },
]
