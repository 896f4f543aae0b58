# What a box can contain.
Info rect
  + Canvas
  + Raycaster
  + UIWidget
  + LootBoxInfoView anchorIcon=@Panel/Box nameText=@Panel/Name itemCountText=@Panel/Count gearViewPool=@Panel/Things outfitViewPool=@Panel/Clothes decorPool=@Panel/Furniture featuredPanel=@Panel/Featured
    outfitScroller=@Panel/Featured chancesButton=@Panel/Chances
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_prizes size=(960,1330)
    Ribbon
      Title
        + TermLabel term=LootBox/Inside
    Name anchor=top pivot=(0.5,1) pos=(0,-330) size=(760,56)
      + Label style=heading fontSize=42 autoSize hitTarget=false
    Box anchor=top pivot=(0.5,1) pos=(0,-96) size=(230,230)
      + UIAnchor
    Count anchor=top pivot=(0.5,1) pos=(0,-386) size=(760,44)
      + Label style=body fontSize=30 autoSize hitTarget=false
    Things anchor=top pivot=(0.5,1) pos=(0,-450) size=(820,600)
      + GridLayout cellSize=(195,195) spacing=(12,12) columns=4 align=Center
      + UIObjectPool prefab=loot/gear_small activeTransform=@
    Clothes anchor=top pivot=(0.5,1) pos=(0,-450) size=(820,600)
      + GridLayout cellSize=(195,195) spacing=(12,12) columns=4 align=Center
      + UIObjectPool prefab=loot/outfit_small activeTransform=@
    Furniture anchor=top pivot=(0.5,1) pos=(0,-450) size=(820,600)
      + GridLayout cellSize=(195,195) spacing=(12,12) columns=4 align=Center
      + UIObjectPool prefab=loot_boxes/piece activeTransform=@
    Featured anchor=top pivot=(0.5,1) pos=(0,-868) size=(1140,380) scale=(0.7,0.7,1) inactive
      + TolEnhancedGrid spacing=(12,12)
      + FeaturedOutfitScroller enhancedGrid=@ outfitCellPrefab=wardrobe/cell
    Chances : ui/button anchor=bottom pivot=(0.5,0) pos=(0,64) size=(460,126)
      + TermLabel term=LootBox/Chances label=@Label/Text
