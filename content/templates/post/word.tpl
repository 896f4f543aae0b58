# The player enters a promo code.
Word rect
  + Canvas
  + Raycaster
  + UIWidget
  + SecretWordCard field=@Panel/Field sayButton=@Panel/Say:UIButton
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(820,600)
    Ribbon
      Title
        + TermLabel term=Settings/PromoCode
    Text anchor=top pivot=(0.5,1) pos=(0,-140) size=(680,60)
      + Label style=body fontSize=34 autoSize hitTarget=false
      + TermLabel term=Settings/PromoCodeText label=@:Label
    Field : ui/field pos=(0,20) size=(620,120)
      + TextField onSubmit=/Panel/Say:UIButton.OnClick
    Say : ui/button anchor=bottom pivot=(0.5,0) pos=(0,64) size=(380,116)
      + TermLabel term=Button/Open label=@Label/Text
