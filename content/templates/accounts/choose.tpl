# Lists all saves on this computer, to choose one from.
Choose rect
  + Canvas
  + Raycaster
  + CanvasGroup
  + ChooseAccountView waitSpinner=@Panel/Wait scroller=@Panel/List confirmButton=@Panel/Confirm
  Sky anchor=stretch margin=(-2000,-200,-2000,-200)
    + Fill color=#93D3EC
  Hills : screen/hills
  Panel : ui/panel size=(960,1260)
    Close inactive
    Ribbon
      Title
        + TermLabel term=Account/Choose
    Text anchor=top pivot=(0.5,1) pos=(0,-122) size=(760,50)
      + Label style=body fontSize=32 hitTarget=false
      + TermLabel term=Account/ChooseText
    List anchor=stretch margin=(50,196,50,130)
      + VirtualGrid flow=RightThenDown maxPerGroup=1 spacing=(0,24) padding=(20,10,20,10)
      + ChooseAccountScroller enhancedGrid=@:VirtualGrid cellPrefab=accounts/cell
    Wait size=(120,120)
      + Image sprite=hud/paw hitTarget=false
      + Spin
    Confirm : ui/button anchor=bottom pivot=(0.5,0) pos=(0,-50) size=(460,132)
      + TermLabel term=Account/Open label=@Label/Text
