# Shown when the player finds bees: run, and lose a part of the rewards, or pay to smoke the bees out.
Bees rect
  + Canvas
  + Raycaster
  + UIWidget
  + UITowerBombDialog giveUpButton=@Panel/Run DiscoveredRewardsPool=@Panel/Found AdsButton=@Panel/Tea GemsButton=@Panel/Gems AnchorResourceList=@Panel/Have
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(900,1120)
    Ribbon
      Title
        + TermLabel term=Tower/Bees
    Have anchor=top-left pivot=(0,1) pos=(56,-96) size=(300,72)
      + UIAnchor prefab=hud/gems
    Swarm anchor=top pivot=(0.5,1) pos=(0,-124) size=(200,200)
      + Image sprite=pet_tower/bees keepAspect hitTarget=false
      + AnimSimple loop duration=1.6 animateLocalPos useAnchorPos localPosX="0:-26 0.5:26 1:-26" localPosY="0:-124 0.25:-110 0.5:-124 0.75:-138 1:-124"
    Words anchor=top pivot=(0.5,1) pos=(0,-336) size=(740,90)
      + Label style=body fontSize=34 wrap autoSize hitTarget=false
      + TermLabel term=Tower/BeesDes
    Found anchor=top pivot=(0.5,1) pos=(0,-440) size=(760,150)
      + Image sprite=ui/card hitTarget=false
      + StackLayout spacing=14 align=Center
      + UIObjectPool prefab={path=pet_tower/item}
    Tea : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,360) size=(540,130)
    Gems : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,214) size=(540,130)
    Run : ui/button anchor=bottom pivot=(0.5,0) pos=(0,70) size=(540,116)
      Label
        Text
          + TermLabel term=Tower/Run
