# Shown when the forks are used up and some sweets are not found yet.
Missed rect
  + Canvas
  + Raycaster
  + UIWidget
  + CookieCrackerMissedTreasuresDialog treasureListView=@Panel/Found adsButton=@Panel/Tea gemsButton=@Panel/Gems cancelButton=@Panel/Enough
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(900,960)
    Ribbon
      Title
        + TermLabel term=Cookie/MissedTitle
    Words anchor=top pivot=(0.5,1) pos=(0,-130) size=(740,90)
      + Label style=body fontSize=34 wrap autoSize hitTarget=false
      + TermLabel term=Cookie/Missed
    Found anchor=top pivot=(0.5,1) pos=(0,-236) size=(820,150)
      + Image sprite=ui/card hitTarget=false
      + CookieCrackerCollectedTreasureListView collectedTreasureViewPool=@Row
      Row anchor=stretch margin=(10,8,10,8)
        + StackLayout spacing=4 align=Center
        + UIObjectPool prefab={path=cookies/found}
    Tea : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,370) size=(540,130)
    Gems : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,222) size=(540,130)
    Enough : ui/button anchor=bottom pivot=(0.5,0) pos=(0,76) size=(540,116)
      Label
        Text
          + TermLabel term=Cookie/Enough
