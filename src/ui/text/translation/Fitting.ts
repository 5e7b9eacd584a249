export interface Fitting {
  isOn: boolean
  text: string
  fontSize: number
  minimumFontSize: number
}
