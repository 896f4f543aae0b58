# Furniture for the school's coins.
Store rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIMergeEventStoreView lastChanceText=@Panel/LastChance titleText=@Panel/Ribbon/Title anchorResourceList=@Panel/Coins:UIAnchor uiTimer=@Panel/Time:UITimer offerSingleItemPool=@Panel/Pieces:UIObjectPool
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(980,1180)
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Text anchor=top pivot=(0.5,1) pos=(0,-100) size=(800,50)
      + Label style=body fontSize=34 autoSize hitTarget=false text=""
      + TermLabel term=Merge/ShopText label=@:Label
    LastChance anchor=top pivot=(0.5,1) pos=(0,-100) size=(800,50) inactive
      + Label style=body fontSize=34 autoSize hitTarget=false text=""
      + TermLabel term=Merge/LastChance label=@:Label
    Coins anchor=top-left pivot=(0,1) pos=(60,-166) size=(300,80)
      + UIAnchor prefab=merge/coins
    Time anchor=top-right pivot=(1,1) pos=(-60,-170) size=(260,62)
      + Image sprite=ui/pill hitTarget=false
      + UITimer timerText=@Text m_timeFormat=Mixed
      Text anchor=stretch margin=(16,4,16,8)
        + Label style=number fontSize=32 autoSize hitTarget=false
    Pieces anchor=stretch margin=(40,270,40,50)
      + GridLayout cellSize=(284,400) spacing=(16,16) align=Center
      + UIObjectPool prefab=merge/piece
