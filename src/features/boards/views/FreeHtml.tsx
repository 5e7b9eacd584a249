import { FreeHtmlBoard } from '../freeHtml/FreeHtmlBoard'
import type { BoardViewProps } from './BoardViewProps'

export const FreeHtml = ({ board }: BoardViewProps) => <FreeHtmlBoard articles={board.articles} />
