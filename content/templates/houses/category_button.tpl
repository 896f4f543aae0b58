# Switches to one category of houses. The selected one has a yellow disc.
Category size=(124,150)
  + Image color=#00000000
  + UIButton buttonText=@Text
  + UIHouseCategoryButton button=@:UIButton anchorAlert=@Alert anchorNew=@New lockPanel=@Lock text=@Text selectedPanels=(@Disc/Chosen) notSelectedTextColor=#E8D5DA
  + SelectableAudioTriggers
  Disc anchor=center pos=(0,16) size=(118,118)
    + Image sprite=ui/round@linen hitTarget=false
    Chosen anchor=stretch margin=(-9,-9,-9,-9) inactive
      + Image sprite=ui/round@sun hitTarget=false
    Icon anchor=center pos=(0,4) size=(86,86)
      + Image keepAspect hitTarget=false
  Alert anchor=top-right pos=(-18,-14) size=(48,48)
    + UIAnchor prefab=hud/badge
  New anchor=top pos=(0,2) size=(96,40)
    + UIAnchor prefab=houses/new_label
  Lock anchor=center pos=(34,-14) size=(46,46) inactive
    + Image sprite=hud/lock hitTarget=false
  Text anchor=bottom pos=(0,16) size=(150,40)
    + Label style=label autoSize hitTarget=false
