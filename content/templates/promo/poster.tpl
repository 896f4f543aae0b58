# A poster for another place of the village. After a moment it shows the button that leads there, and the close button.
Poster rect
  + Canvas
  + Raycaster
  + UIWidget
  + CrossPromoAdView closeButton=@Panel/Close posterImage=@Panel/Picture/Image finalCardState=@Panel/Go
  + CrossPromoAppInfo button=@Panel/Go icon=@Panel/Icon titleText=@Panel/Ribbon/Title descText=@Panel/Text
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(840,1020)
    Picture anchor=top pivot=(0.5,1) pos=(0,-150) size=(640,470)
      + Image sprite=ui/card hitTarget=false
      Rays size=(440,440)
        + Image sprite=ui/rays hitTarget=false
      Image size=(380,380)
        + Image keepAspect hitTarget=false
    Icon anchor=top-left pivot=(0,1) pos=(60,-100) size=(120,120)
      + Image keepAspect hitTarget=false
      + TolAssetSpriteRenderer
    Text anchor=top pivot=(0.5,1) pos=(0,-650) size=(660,130)
      + Label style=body fontSize=36 wrap hitTarget=false
    Go : ui/button anchor=bottom pivot=(0.5,0) pos=(0,70) size=(440,120)
      Label
        Text
          + TermLabel term=Poster/Go
