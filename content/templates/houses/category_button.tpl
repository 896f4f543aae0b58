# One category of houses in the bar: a sunny disc while it is shown.
Category size=(150,150)
  + Image color=#00000000
  + UIButton buttonText=@Text
  + UIHouseCategoryButton button=@:UIButton anchorAlert=@Alert text=@Text selectedPanels=(@Disc/Chosen) notSelectedTextColor=#E8D5DA
  + SelectableAudioTriggers
  Disc anchor=center pos=(0,16) size=(118,118)
    + Image sprite=ui/round@linen hitTarget=false
    Chosen anchor=stretch margin=(-9,-9,-9,-9) inactive
      + Image sprite=ui/round@sun hitTarget=false
    Icon anchor=center pos=(0,4) size=(86,86)
      + Image keepAspect hitTarget=false
  Alert anchor=top-right pos=(-18,-14) size=(48,48)
    + UIAnchor prefab=hud/badge
  Text anchor=bottom pos=(0,16) size=(200,40)
    + Label style=label hitTarget=false
