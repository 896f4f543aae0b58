# Both bears above; fur, face, hat and the colour of the clothes below.
Mirror : ui/panel_houses size=(1000,1560)
  + AvatarGameSubView anchorYou=@You/Figure anchorPartner=@Partner/Figure selectedYou=@You/Chosen selectedPartner=@Partner/Chosen selectYouButton=@You selectPartnerButton=@Partner randomButton=@Buttons/Random confirmButton=@Buttons/Confirm backButton=@Close faceOptionPool=@Face skinOptionPool=@Fur hairOptionPool=@Hat hairColorOptionPool=@Cloth
  Ribbon
    Title
      + TermLabel term=Mirror/Title
  Close
    + EscapeButton
  Text anchor=top pivot=(0.5,1) pos=(0,-72) size=(860,44)
    + Label style=body fontSize=32 autoSize hitTarget=false
    + TermLabel term=Mirror/Text
  You : mirror/bear pos=(-190,-128)
  Partner : mirror/bear pos=(190,-128)
  Fur anchor=top pivot=(0.5,1) pos=(0,-540) size=(900,130)
    + GridLayout cellSize=(130,130) spacing=(14,0) align=Center
    + UIObjectPool prefab=mirror/fur
  Face anchor=top pivot=(0.5,1) pos=(0,-694) size=(900,180)
    + GridLayout cellSize=(138,180) spacing=(12,0) align=Center
    + UIObjectPool prefab=mirror/shape
  Hat anchor=top pivot=(0.5,1) pos=(0,-898) size=(900,180)
    + GridLayout cellSize=(138,180) spacing=(12,0) align=Center
    + UIObjectPool prefab=mirror/shape
  Cloth anchor=top pivot=(0.5,1) pos=(0,-1102) size=(900,130)
    + GridLayout cellSize=(130,130) spacing=(14,0) align=Center
    + UIObjectPool prefab=mirror/cloth
  Buttons anchor=bottom pivot=(0.5,0) pos=(0,110) size=(860,120)
    + StackLayout spacing=40 align=Center
    Random : ui/button_orange size=(380,116)
      + TermLabel term=Mirror/Random label=@Label/Text
    Confirm : ui/button size=(380,116)
      + TermLabel term=Mirror/Done label=@Label/Text
