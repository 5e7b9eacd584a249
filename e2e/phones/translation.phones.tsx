import { Phone } from './Phone'

const lead = {
  es: /^Cámara aprueba la ley de acueductos rurales/,
  en: /^House passes rural waterworks law/,
}

test('a reader chooses English, reads, and goes back to Spanish', async () => {
  const phone = await Phone.open()
  await phone.see(lead.es)
  await phone.press('Iniciar Sesión')
  await phone.press('Ingresar')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await phone.press('Continuar')

  await phone.press('Idioma')
  await phone.press(/^Inglés/)
  await phone.press('Aplicar')
  await phone.press('Front page')
  await phone.press(lead.en)
  await phone.isAt('home', 'article-detail')
  await phone.see(/^With 118 votes in favour and 23 against/)
  await phone.goBack()
  await phone.miss(lead.es)

  await phone.press('Preferences')
  await phone.press('Language')
  await phone.press(/^Spanish/)
  await phone.press('Apply')
  await phone.press('Portada')
  await phone.see(lead.es)
  await phone.miss(lead.en)
})
