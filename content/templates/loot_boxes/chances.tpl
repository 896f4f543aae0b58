# The probabilities of a box.
Chances rect
  + Canvas
  + Raycaster
  + UIWidget
  + LootBoxInfoDetailedView anchorIcon=@Panel/Box nameText=@Panel/Name itemCountText=@Panel/Count featuredShardDescText=@Panel/Sure outfitScroller=@Panel/Things shardCountScroller=@Panel/Pieces
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_prizes size=(900,1230)
    Ribbon
      Title
        + TermLabel term=LootBox/Chances
    Box anchor=top-left pivot=(0,1) pos=(90,-110) size=(190,190)
      + UIAnchor
    Name anchor=top-left pivot=(0,1) pos=(300,-140) size=(510,60)
      + Label style=heading fontSize=42 autoSize align=Left hitTarget=false
    Count anchor=top-left pivot=(0,1) pos=(300,-204) size=(510,50)
      + Label style=body fontSize=32 autoSize align=Left hitTarget=false
    Things anchor=top pivot=(0.5,1) pos=(0,-326) size=(740,500)
      + TolEnhancedGrid spacing=(0,10)
      + LootBoxChanceScroller enhancedGrid=@ headerPrefab=loot_boxes/chance_header cellPrefab=loot_boxes/chance_cell
    Pieces anchor=top pivot=(0.5,1) pos=(0,-852) size=(740,250)
      + TolEnhancedGrid spacing=(0,8)
      + LootBoxShardCountScroller enhancedGrid=@ cellPrefab=loot_boxes/pieces_cell
    Sure anchor=bottom pivot=(0.5,0) pos=(0,64) size=(740,50)
      + Label style=body fontSize=28 autoSize hitTarget=false
