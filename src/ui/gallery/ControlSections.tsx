import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { SeeMoreToggle } from '@/ui/buttons/SeeMoreToggle'
import { Chip } from '@/ui/chips/Chip'
import { ShortcutChipGrid } from '@/ui/chips/ShortcutChipGrid'
import { BorderedCheckTile } from '@/ui/fields/CheckTile'
import { CountryField } from '@/ui/fields/CountryField'
import { Dropdown } from '@/ui/fields/Dropdown'
import { TextField } from '@/ui/fields/TextField'
import { ProfileMenuRow } from '@/ui/lists/ProfileMenuRow'
import { OpinionDateSelector } from '@/ui/menus/OpinionDateSelector'
import { space } from '@/ui/theme'
import { Row, Section } from './Section'

const nothing = () => {}
const days = ['Miércoles', 'Martes', 'Lunes', 'Domingo']
const topics = ['Bogotá', 'Economía', 'Deportes', 'Cultura']
const documents = ['Cédula de ciudadanía', 'Cédula de extranjería', 'Pasaporte']
const countries = [
  { countryName: 'Colombia', phoneCode: '57', url: '' },
  { countryName: 'España', phoneCode: '34', url: '' },
  { countryName: 'Perú', phoneCode: '51', url: '' },
]
const shortcuts = [
  { kind: 1, label: 'Boletines', icon: 'assets/svg/ic_newsletter.svg' },
  { kind: 5, label: 'Club Brisala', icon: 'assets/svg/club.svg' },
  { kind: 2, label: 'Pódcast', icon: 'assets/svg/ic_podcast.svg' },
  { kind: 3, label: 'Juegos mentales y crucigrama', icon: 'assets/svg/ic_games.svg' },
]
const entries = [
  { kind: 19, icon: 'assets/svg/user.svg', title: 'Mi cuenta', subtitle: 'Falta confirmar tu correo' },
  { kind: 2, icon: 'assets/svg/ic_notification.svg', title: 'Notificaciones' },
  { kind: 5, icon: 'assets/svg/club.svg', title: 'Club Brisala' },
  { kind: 3, icon: '', title: 'Términos y condiciones' },
]

export function ControlSections() {
  return (
    <>
      <Section title="Botones">
        <Row label="filled, outlined, text, link">
          <Button label="Guardar" onPress={nothing} />
          <Button label="Ahora no" kind="outlined" onPress={nothing} />
          <Button label="Omitir" kind="text" onPress={nothing} />
          <Button label="Ver condiciones" kind="link" onPress={nothing} />
        </Row>
        <Row label="pill">
          <Button label="Siguiente" shape="pill" onPress={nothing} />
          <Button label="Escuchar" shape="pill" kind="outlined" icon="headphones" onPress={nothing} />
        </Row>
        <Row label="disabled, busy">
          <Button label="Enviar" />
          <Button label="Enviar" busy onPress={nothing} />
          <Button label="Enviar" kind="outlined" disabled onPress={nothing} />
        </Row>
        <Button label="Regístrate gratis" wide onPress={nothing} />
        <Row label="IconButton">
          <IconButton icon="share" label="Compartir" onPress={nothing} />
          <IconButton icon="bookmark" label="Guardar" selected filled onPress={nothing} />
          <IconButton icon="textSize" label="Tamaño del texto" onPress={nothing} />
          <IconButton icon="headphones" label="Escuchar" disabled onPress={nothing} />
          <SeeMoreToggle />
        </Row>
      </Section>
      <Section title="Selección">
        <TopicChips />
        <ShortcutChipGrid items={shortcuts} onPress={nothing} />
        <DaySelector />
      </Section>
      <Section title="Formularios">
        <Form />
      </Section>
      <Section title="Filas de menú">
        <View>
          {entries.map((entry) => (
            <ProfileMenuRow key={entry.title} item={entry} onPress={nothing} />
          ))}
        </View>
      </Section>
    </>
  )
}

function TopicChips() {
  const [chosen, setChosen] = useState(topics[0])
  return (
    <Row label="Chip">
      {topics.map((topic) => (
        <Chip key={topic} label={topic} selected={topic === chosen} onPress={() => setChosen(topic)} />
      ))}
      <Chip label="¿Qué pasó hoy?" icon="sparkles" onPress={nothing} />
    </Row>
  )
}

function DaySelector() {
  const [isOpen, setIsOpen] = useState(false)
  const [selected, setSelected] = useState(0)
  return (
    <Row label="OpinionDateSelector">
      <OpinionDateSelector
        label={days[selected] ?? '12 de mayo de 2026'}
        days={days}
        selectedIndex={selected}
        isCustomDate={selected < 0}
        isOpen={isOpen}
        onToggle={() => setIsOpen(!isOpen)}
        onOtherDates={() => {
          setSelected(-1)
          setIsOpen(false)
        }}
        onSelect={(index) => {
          setSelected(index)
          setIsOpen(false)
        }}
      />
    </Row>
  )
}

function Form() {
  const [accepts, setAccepts] = useState(true)
  const [gender, setGender] = useState('Otro')
  const [document, setDocument] = useState<string>()
  const [country, setCountry] = useState(countries[0])
  return (
    <View style={{ gap: space.l, maxWidth: 420 }}>
      <TextField label="Nombre" defaultValue="Lucía Herrera" autoComplete="name" />
      <TextField label="Correo electrónico" defaultValue="lucia@" error="Escribe el correo completo." />
      <TextField label="Contraseña" defaultValue="secreta" secureTextEntry hint="Al menos 6 caracteres." />
      <Dropdown
        label="Tipo de documento"
        items={documents}
        selected={document}
        labelOf={(name) => name}
        onSelect={setDocument}
      />
      <CountryField label="Indicativo" countries={countries} selected={country} onSelect={setCountry} />
      <View role="radiogroup">
        {['Masculino', 'Femenino', 'Otro'].map((name) => (
          <BorderedCheckTile
            key={name}
            role="radio"
            checked={gender === name}
            title={name}
            onChanged={() => setGender(name)}
          />
        ))}
      </View>
      <BorderedCheckTile
        checked={accepts}
        onChanged={setAccepts}
        title="Acepto los términos y condiciones y la política de tratamiento de datos."
      />
    </View>
  )
}
