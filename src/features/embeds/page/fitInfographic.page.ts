import { whenReady } from '@/ui/webPage/page/whenReady'

const id = '__kv_infografia_fallback_css'
const style = `html,body{margin:0!important;padding:0!important;overflow-x:hidden!important;background:transparent!important}
.contenido-block{width:100%!important;max-width:800px!important;margin:0 auto!important}
.contenido-block img{display:block;width:100%!important;height:auto}
.contenido-block .imagen2{display:none!important}
@media(max-width:598px){.kv-has-mobile-image .imagen{display:none!important}.kv-has-mobile-image .imagen2{display:block!important}}`

/** Infographics were laid out for the site's own frame: here they get the whole width, and the picture made for it. */
export default function fitInfographic(): void {
  const fit = () => {
    for (const block of document.querySelectorAll('.contenido-block'))
      if (block.querySelector('.imagen2')) block.classList.add('kv-has-mobile-image')
    if (document.getElementById(id)) return
    const sheet = document.createElement('style')
    sheet.id = id
    sheet.textContent = style
    document.head.append(sheet)
  }
  whenReady(fit)
}
