# The panel of one pair, with the time left while they are visiting.
Pair rect
  + Canvas
  + Raycaster
  + UIWidget
  + NeighborInfoView anchorDressingRoom=@Panel/Room timerPanel=@Panel/Stays activeTimerText=@Panel/Stays buttonFree=@Panel/Free buttonCost=@Panel/Cost buttonAds=@Panel/Tea buttonExtend=@Panel/Longer
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(1000,820)
    Ribbon
      Title
        + TermLabel term=Neighbor/Title
    Room anchor=top pivot=(0.5,1) pos=(0,-140) size=(880,330)
      + UIAnchor prefab=neighbours/pair_here
    Stays anchor=bottom pivot=(0.5,0) pos=(0,216) size=(800,56)
      + Label style=heading fontSize=40 hitTarget=false
    Free : ui/button anchor=bottom pivot=(0.5,0) pos=(0,60) size=(420,116)
      Label
        Text
          + TermLabel term=Neighbor/Invite
    Cost : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,60) size=(420,132)
      + TermLabel term=Neighbor/Invite label=@Text
    Tea : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,60) size=(420,132)
      + TermLabel term=Neighbor/Invite label=@Text
    Longer : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,60) size=(420,132)
      + TermLabel term=Neighbor/Longer label=@Text
