# The move to the next yard.
Prestige rect
  + Canvas
  + Raycaster
  + UIWidget
  + YardPrestigeView titleText=@Panel/Ribbon/Title hintText=@Panel/Hint rewardsPool=@Panel/Rewards:UIObjectPool prestigeButton=@Panel/Go
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(880,620)
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Hint anchor=top pivot=(0.5,1) pos=(0,-130) size=(740,110)
      + Label style=heading fontSize=36 wrap autoSize hitTarget=false
    Rewards anchor=center pos=(0,-10) size=(740,90)
      + UIObjectPool prefab=loot/panel_reward
      + StackLayout spacing=24 align=Center
    Go : ui/button anchor=bottom pivot=(0.5,0) pos=(0,66) size=(520,116)
      + TermLabel term=Yard/Next label=@Label/Text
