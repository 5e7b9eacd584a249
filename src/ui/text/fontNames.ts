export type FontFamily = 'IBMPlexSans' | 'PublicoHeadline' | 'NotoSerif'

export type FontWeight = 400 | 500 | 600 | 700 | 800
