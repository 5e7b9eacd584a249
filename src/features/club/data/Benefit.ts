import { isJsonObject, type JsonMap, textOf, trimmedText } from '@/core/text/json'
import { writtenLines } from '@/features/news/html/writtenLines'
import { dateOf } from '@/features/news/model/feedDates'
import { wordsOf } from '@/features/news/model/jsonValues'
import { idOf, numberOf } from './numbers'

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
const original = (picture: unknown, at: PictureAt) =>
  at(isJsonObject(picture) ? textOf(picture.original) : textOf(picture))

const shared = (json: JsonMap, at: PictureAt) => ({
  title: wordsOf(json.title),
  lead: wordsOf(json.lead),
  discount: wordsOf(json.discount),
  alliedName: wordsOf(json.alliedName),
  imageLogo: original(json.imageLogo, at),
  segmentId: numberOf(json.segmentId),
  startDate: dateOf(json.fechainicio),
  endDate: dateOf(json.fechafinal),
})

export function benefitFromJson(json: JsonMap, at: PictureAt): BenefitListItem {
  return {
    ...shared(json, at),
    benefitId: idOf(json.benefitId),
    imageHome: original(json.imageHome, at),
  }
}

export function benefitDetailFromJson(json: JsonMap, id: number, at: PictureAt): BenefitDetail {
  return {
    ...shared(json, at),
    id,
    imageBenefit: original(json.imageBenefit, at),
    categoryId: numberOf(json.categoryId),
    content: textOf(json.content),
    tyc: textOf(json.tyc),
    alliedUrl: textOf(json.alliedUrl),
    urlToShare: textOf(json.urlToShare) || textOf(json.alliedUrl),
    codigoDescuento: trimmedText(json.codigoDescuento),
    comoRedBeneficio: writtenLines(textOf(json.comoRedBeneficio)),
    diasSemana: textOf(json.diasSemana),
    canal: textOf(json.canal),
  }
}
