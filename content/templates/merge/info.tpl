# All about one thing: its family, and where it comes from.
Info rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIMergeItemInfoView itemInfoList=@Panel/Head:UIMergeItemInfoList itemsSeries=@Panel/Family:UIObjectPool bottomText=@Panel/From itemsBottom=@Panel/Sources:UIObjectPool
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(900,960)
    Ribbon
      Title
        + UIMergeItemInfoName nameText=@:Label
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Head anchor=top pivot=(0.5,1) pos=(0,-96) size=(200,230)
      + UIMergeItemInfoList infoList=(@Icon:UIMergeItemInfo,@Level:UIMergeItemInfo,/Panel/Ribbon/Title:UIMergeItemInfo)
      Icon anchor=stretch margin=(0,0,0,50)
        + Image keepAspect hitTarget=false
        + TolAssetSpriteRenderer
        + UIMergeItemInfoIcon spriteRndr=@:TolAssetSpriteRenderer
      Level anchor=stretch-bottom pivot=(0.5,0) size=(0,46)
        + Label style=strong fontSize=34 hitTarget=false
        + UIMergeItemInfoLevel levelText=@:Label
    Family anchor=top pivot=(0.5,1) pos=(0,-350) size=(800,290)
      + GridLayout cellSize=(130,136) spacing=(10,10) align=Center
      + UIObjectPool prefab=merge/known
    From anchor=bottom pivot=(0.5,0) pos=(0,232) size=(760,46)
      + Label style=heading fontSize=36 hitTarget=false
    Sources anchor=bottom pivot=(0.5,0) pos=(0,60) size=(800,160)
      + StackLayout spacing=14 align=Center
      + UIObjectPool prefab=merge/known
