# The one question before the first garden.
PolicyAccept rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIPolicyAcceptDialog titleText=@Panel/Ribbon/Title questionText=@Panel/Question ageText=@Panel/Age/Number youngerButton=@Panel/Age/Younger olderButton=@Panel/Age/Older acceptButton=@Panel/Accept
  + PanelEntrance panel=@Panel
  Panel : ui/panel size=(880,720)
    Close inactive
    Question anchor=top pos=(0,-160) size=(700,130)
      + Label style=body fontSize=36 wrap hitTarget=false
    Age pos=(0,-5) size=(700,180)
      Younger anchor=left pos=(60,0) size=(130,130)
        + Image sprite=ui/round
        + UIButton
        Sign anchor=stretch
          + Label style=title hitTarget=false text="-"
      Number size=(240,140)
        + Label style=title fontSize=110 hitTarget=false text="18"
      Older anchor=right pos=(-60,0) size=(130,130)
        + Image sprite=ui/round
        + UIButton
        Sign anchor=stretch
          + Label style=title hitTarget=false text="+"
    Accept : ui/button anchor=bottom pivot=(0.5,0) pos=(0,70) size=(420,116)
