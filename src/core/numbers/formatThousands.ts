const thousands = /\B(?=(?:\d{3})+$)/g

/** 1234567 is "1.234.567". */
export const formatThousands = (whole: number | string) => String(whole).replace(thousands, '.')
