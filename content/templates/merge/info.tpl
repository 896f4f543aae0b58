# The details of an item: its merge chain, and where it comes from.
Info rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIMergeItemInfoView itemInfoList=@Panel/Head:UIMergeItemInfoList itemsSeries=@Panel/Family:UIObjectPool bottomText=@Panel/From itemsBottom=@Panel/Sources:UIObjectPool nextLvlGroup=@Panel/Next itemsNextLvl=@Panel/Next/Things:UIObjectPool
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(900,960)
    + StackLayout vertical align=Top spacing=16 padding=(50,96,50,80) fitHeight
    Ribbon
      + LayoutElement ignoreLayout
      Title
        + UIMergeItemInfoName nameText=@:Label
    Head size=(200,230)
      + UIMergeItemInfoList infoList=(@Icon:UIMergeItemInfo,@Level:UIMergeItemInfo,/Panel/Ribbon/Title:UIMergeItemInfo)
      Icon anchor=stretch margin=(0,0,0,50)
        + Image keepAspect hitTarget=false
        + TolAssetSpriteRenderer
        + UIMergeItemInfoIcon spriteRndr=@:TolAssetSpriteRenderer
      Level anchor=stretch-bottom pivot=(0.5,0) size=(0,46)
        + Label style=strong fontSize=34 hitTarget=false
        + UIMergeItemInfoLevel levelText=@:Label
    Family size=(800,290)
      + GridLayout cellSize=(130,136) spacing=(4,10) align=Top fitHeight
      + UIObjectPool prefab=merge/known
    From size=(760,46)
      + Label style=heading fontSize=36 hitTarget=false
    Sources size=(800,140)
      + StackLayout spacing=14 align=Center
      + UIObjectPool prefab=merge/known
    Next size=(800,206)
      Title anchor=top pivot=(0.5,1) size=(760,46)
        + Label style=heading fontSize=36 autoSize hitTarget=false
        + TermLabel term=Merge/BringsNext label=@:Label
      Things anchor=top pivot=(0.5,1) pos=(0,-58) size=(800,160)
        + StackLayout spacing=14 align=Center
        + UIObjectPool prefab=merge/known
