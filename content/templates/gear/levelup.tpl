# Uses up spare gear to level up one piece.
LevelUp rect
  + Canvas
  + Raycaster
  + UIWidget
  + GearLevelUpView gearInfo=@Panel/Piece xpBar=@Panel/Bar levelText=@Panel/Level primaryPerkText=@Panel/Perk levelUpButton=@Panel/Practise selectDescText=@Panel/Hint gearScroller=@Panel/Spare
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(980,1400)
    Ribbon
      Title
        + TermLabel term=Gear/Practise
    Piece anchor=top pivot=(0.5,1) pos=(-290,-130) size=(290,260)
      + UIGearInfoAnchor anchor=@
      + UIAnchor prefab=gear/card
    Level anchor=top pivot=(0.5,1) pos=(150,-150) size=(500,56)
      + Label style=heading fontSize=46 hitTarget=false
    Perk anchor=top pivot=(0.5,1) pos=(150,-212) size=(500,46)
      + Label style=strong hitTarget=false
    Bar anchor=top pivot=(0.5,1) pos=(150,-276) size=(500,60)
      + UIFillBarMulti fillBarData=[{imageFill=@Fill maxValue=1}]
      + Image sprite=ui/bar_frame hitTarget=false
      Fill anchor=stretch margin=(9,9,9,10)
        + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
    Hint anchor=top pivot=(0.5,1) pos=(0,-410) size=(860,50)
      + Label style=body autoSize hitTarget=false
    Spare anchor=stretch margin=(50,470,50,210)
      + TolEnhancedGrid spacing=(18,18) padding=(10,12,10,12)
      + GearSelectScroller enhancedGrid=@ gearCellPrefab=gear/select_cell blueprintCellPrefab=gear/select_pattern
    Practise : ui/button anchor=bottom pivot=(0.5,0) pos=(0,60) size=(440,116)
      Label
        Text
          + TermLabel term=Gear/Practise
