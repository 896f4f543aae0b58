# A cup of tea, and what it is good for.
Tea rect
  + Canvas
  + Raycaster
  + UIWidget
  + TeaBreakCard progress=@Panel/Bar/Fill talkText=@Panel/Talk/Text leaveButton=@Panel/Leave:UIButton skipButton=@Panel/Skip sipNote=@Panel/Sip
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(880,1080)
    Ribbon
      Title
        + TermLabel term=Tea/Title
    Close inactive
    Bear anchor=top pivot=(0.5,1) pos=(-70,-250) size=(380,380)
      + RigImage look=mamabear clip=water hitTarget=false
    Cup anchor=top pivot=(0.5,1) pos=(210,-470) size=(190,190)
      + Image sprite=items/tea keepAspect hitTarget=false
    Talk anchor=top pivot=(0.5,1) pos=(0,-118) size=(720,124)
      + Image sprite=ui/card hitTarget=false
      Text anchor=stretch margin=(30,10,30,14)
        + Label style=body fontSize=34 wrap autoSize hitTarget=false
    Bar anchor=bottom pivot=(0.5,0) pos=(0,318) size=(620,56)
      + Image sprite=ui/bar_frame hitTarget=false
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right fillAmount=0 hitTarget=false
    Leave : ui/button_orange anchor=bottom pivot=(0.5,0) pos=(0,64) size=(380,108)
      + TermLabel term=Button/Leave label=@Label/Text
    Sip anchor=bottom pivot=(0.5,0) pos=(0,110) size=(640,130) inactive
      + Label style=body fontSize=36 wrap hitTarget=false
      + TermLabel term=Tea/Sip
    Skip : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,180) size=(380,120) inactive
      + TermLabel term=Button/QuickCup label=@Text
