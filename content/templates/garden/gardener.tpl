# Three gardeners apply for a floor: the player chooses one.
Gardener rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + GardenerLootChoiceSelectView lootChoiceViews=(@Panel/One,@Panel/Two,@Panel/Three) rerollButton=@Panel/Reroll placeText=@Panel/Place
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_garden size=(1030,1060)
    Ribbon
      Title
        + TermLabel term=Gardener/ChooseTitle
    Place anchor=top pivot=(0.5,1) pos=(0,-92) size=(860,48)
      + Label style=body fontSize=32 autoSize hitTarget=false
    One : garden/gardener_card anchor=top pivot=(0.5,1) pos=(-315,-150)
    Two : garden/gardener_card anchor=top pivot=(0.5,1) pos=(0,-150)
    Three : garden/gardener_card anchor=top pivot=(0.5,1) pos=(315,-150)
    Reroll : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,48) size=(360,128)
      + TermLabel term=Button/NewFaces label=@Text
