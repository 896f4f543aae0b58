# Another game of the house: its poster, and a way out.
OtherGame rect
  + Canvas
  + Raycaster
  + UIWidget
  + CrossPromoAdView closeButton=@Panel/Close imageState=@Panel/Poster posterImage=@Panel/Poster
  + PanelEntrance panel=@Panel
  Panel : ui/panel size=(960,1500)
    Ribbon inactive
    Poster anchor=stretch margin=(40,40,40,40)
      + Image keepAspect hitTarget=false
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
