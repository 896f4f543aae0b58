# Asks whether to leave the tower early.
Leave rect
  + Canvas
  + Raycaster
  + UIWidget
  + UITowerExitDialog exitButton=@Panel/Take continueButton=@Panel/Stay DiscoveredRewardsPool=@Panel/Sure/Row PossibleRewardsPool=@Panel/Ahead/Row PotentialRewardsGroup=@Panel/Ahead ZeroRewardsGroup=@Panel/Nothing DiscoveredRewardsGroup=@Panel/Sure
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(900,960)
    Ribbon
      Title
        + TermLabel term=Tower/Leave
    Nothing anchor=top pivot=(0.5,1) pos=(0,-190) size=(700,80)
      + Label style=body fontSize=36 hitTarget=false
      + TermLabel term=Tower/Nothing
    Sure anchor=top pivot=(0.5,1) pos=(0,-130) size=(780,210)
      Words anchor=top pivot=(0.5,1) size=(740,44)
        + Label style=heading fontSize=34 hitTarget=false
        + TermLabel term=Tower/Sure
      Row anchor=bottom pivot=(0.5,0) size=(760,150)
        + Image sprite=ui/card hitTarget=false
        + StackLayout spacing=-20 align=Center
        + UIObjectPool prefab={path=pet_tower/item}
    Ahead anchor=top pivot=(0.5,1) pos=(0,-366) size=(780,210)
      Words anchor=top pivot=(0.5,1) size=(740,44)
        + Label style=heading fontSize=34 hitTarget=false
        + TermLabel term=Tower/Ahead
      Row anchor=bottom pivot=(0.5,0) size=(760,150)
        + Image sprite=ui/card hitTarget=false
        + StackLayout spacing=-20 align=Center
        + UIObjectPool prefab={path=pet_tower/item}
    Stay : ui/button anchor=bottom pivot=(0.5,0) pos=(0,196) size=(540,116)
      Label
        Text
          + TermLabel term=Tower/Stay
    Take : ui/button_orange anchor=bottom pivot=(0.5,0) pos=(0,64) size=(540,116)
      Label
        Text
          + TermLabel term=Tower/Take
