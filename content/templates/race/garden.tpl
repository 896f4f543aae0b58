# The garden that a race brings: what there is to win, and the way there.
Garden rect
  + Canvas
  + Raycaster
  + UIWidget
  + EventGardenPanel timeText=@Panel/Time/Text levelText=@Panel/Text goals=@Panel/Goals crew=@Panel/Crew goButton=@Panel/Go:UIButton
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(960,1260)
    Ribbon
      Title
        + TermLabel term=Garden/RacePirate
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Time anchor=top pivot=(0.5,1) pos=(0,-100) size=(250,62)
      + Image sprite=ui/pill hitTarget=false
      Text anchor=stretch margin=(20,4,20,8)
        + Label style=number fontSize=34 autoSize hitTarget=false
    Text anchor=top pivot=(0.5,1) pos=(0,-186) size=(800,130)
      + Label style=body fontSize=36 wrap autoSize hitTarget=false
    Goals anchor=top pivot=(0.5,1) pos=(0,-350) size=(860,270)
      + StackLayout spacing=14 align=Center
      + UIObjectPool prefab=race/goal
    Stars anchor=top pivot=(0.5,1) pos=(0,-644) size=(800,90)
      + Label style=body fontSize=32 wrap autoSize hitTarget=false
      + TermLabel term=EventGarden/Crew
    Crew anchor=top pivot=(0.5,1) pos=(0,-746) size=(860,270)
      + StackLayout spacing=24 align=Center
      + UIObjectPool prefab=race/hand
    Go : ui/button anchor=bottom pivot=(0.5,0) pos=(0,70) size=(460,130)
      + TermLabel label=@Label/Text
