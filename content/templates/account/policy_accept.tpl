# The one question before the first garden.
PolicyAccept anchor=stretch
  + Canvas
  + Raycaster
  + CanvasTolCamera cameraDepth=Depth10
  + UIPolicyAcceptDialog ageText=@Panel/Age/Number youngerButton=@Panel/Age/Younger olderButton=@Panel/Age/Older acceptButton=@Panel/Accept
  Panel : ui/panel anchor=center size=(900,820)
    Ribbon
      Title
        + Label text="Welcome"
    Close inactive
    Question anchor=top pos=(0,-170) size=(740,130)
      + Label style=body wrap text="Before we open the gate: how old are you? It stays on this computer."
    Age anchor=center pos=(0,-10) size=(700,180)
      Younger anchor=left pos=(60,0) size=(130,130)
        + Image sprite=ui/round
        + UIButton
        Sign anchor=stretch
          + Label style=title hitTarget=false text="-"
      Number anchor=center size=(240,140)
        + Label style=title fontSize=110 text="18"
      Older anchor=right pos=(-60,0) size=(130,130)
        + Image sprite=ui/round
        + UIButton
        Sign anchor=stretch
          + Label style=title hitTarget=false text="+"
    Accept : ui/button_green anchor=bottom pos=(0,90) size=(420,116)
      + UIButton buttonText=@Label
      Label
        + Label text="Open the gate"
