import { dateIn, fieldsOf, numberIn, textIn } from './readers'

/** What lists and cards show of a benefit. */
export interface BenefitListItem {
  readonly benefitId: number
  readonly title: string
  readonly lead: string
  /** "30%", "2x1", "Gratis". */
  readonly discount: string
  readonly alliedName: string
  readonly imageHome: string
  readonly imageLogo: string
  /** The members that it is for: 1 all, 2 and 3 the higher ones only. */
  readonly segmentId: number
  readonly startDate?: Date
  readonly endDate?: Date
}

export interface BenefitDetail extends Omit<BenefitListItem, 'benefitId' | 'imageHome'> {
  readonly id: number
  readonly categoryId: number
  readonly imageBenefit: string
  /** HTML, as are the terms. */
  readonly content: string
  readonly tyc: string
  /** The shop's own page. */
  readonly alliedUrl: string
  /** The benefit's page, for friends; the shop's where the club names none. */
  readonly urlToShare: string
  readonly codigoDescuento: string
  readonly comoRedBeneficio: string
  /** "1;3;5": 1 is Monday. */
  readonly diasSemana: string
  /** "Presencial;Virtual" */
  readonly canal: string
}

export interface BenefitPage {
  readonly items: readonly BenefitListItem[]
  readonly total: number
}

/** Its last day counts whole. */
export function hasEnded({ endDate }: Pick<BenefitListItem, 'endDate'>): boolean {
  if (!endDate) return false
  const dayAfter = new Date(endDate.getFullYear(), endDate.getMonth(), endDate.getDate() + 1)
  return dayAfter.getTime() <= Date.now()
}

/** Lists stay on the screen for longer than some benefits last. */
export const onOffer = <Benefit extends Pick<BenefitListItem, 'endDate'>>(benefits: readonly Benefit[]) =>
  benefits.filter((each) => !hasEnded(each))

type PictureAt = (path: string) => string

/** Each picture comes in several sizes; the club names the original. */
const original = (fields: Record<string, unknown>, name: string, at: PictureAt) =>
  at(textIn(fieldsOf(fields[name]), 'original'))

function shared(fields: Record<string, unknown>, at: PictureAt) {
  return {
    title: textIn(fields, 'title'),
    lead: textIn(fields, 'lead'),
    discount: textIn(fields, 'discount'),
    alliedName: textIn(fields, 'alliedName'),
    imageLogo: original(fields, 'imageLogo', at),
    segmentId: numberIn(fields, 'segmentId'),
    startDate: dateIn(fields, 'fechainicio'),
    endDate: dateIn(fields, 'fechafinal'),
  }
}

export function benefitFromJson(json: unknown, at: PictureAt): BenefitListItem {
  const fields = fieldsOf(json)
  return {
    ...shared(fields, at),
    benefitId: numberIn(fields, 'benefitId'),
    imageHome: original(fields, 'imageHome', at),
  }
}

export function benefitDetailFromJson(json: unknown, id: number, at: PictureAt): BenefitDetail {
  const fields = fieldsOf(json)
  return {
    ...shared(fields, at),
    id,
    imageBenefit: original(fields, 'imageBenefit', at),
    categoryId: numberIn(fields, 'categoryId'),
    content: textIn(fields, 'content'),
    tyc: textIn(fields, 'tyc'),
    alliedUrl: textIn(fields, 'alliedUrl'),
    urlToShare: textIn(fields, 'urlToShare') || textIn(fields, 'alliedUrl'),
    codigoDescuento: textIn(fields, 'codigoDescuento'),
    comoRedBeneficio: textIn(fields, 'comoRedBeneficio'),
    diasSemana: textIn(fields, 'diasSemana'),
    canal: textIn(fields, 'canal'),
  }
}
