# The details of an offer.
Details rect
  + Canvas
  + Raycaster
  + UIWidget
  + StoreOfferDetailsView offerInfo=@Panel:StoreItemInfoList purchaseButton=@Panel/Buy itemPool=@Panel/Goods
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_shop size=(860,1040)
    + StoreItemInfoList infoList=(@Ground,@Icon,@:StoreItemInfoNameDesc,@Key,@Company)
    + StoreItemInfoNameDesc nameText=@Ribbon/Title descText=@Text
    Ground anchor=top pivot=(0.5,1) pos=(0,-108) size=(236,236)
      + StoreItemInfoBackground anchor=@:UIAnchor
      + UIAnchor
    Icon anchor=top pivot=(0.5,1) pos=(0,-96) size=(260,260)
      + Image keepAspect hitTarget=false
      + TolAssetSpriteRenderer
      + StoreItemInfoIcon iconRndr=@
    Text anchor=stretch-top pivot=(0.5,1) margin=(90,376,90,-476)
      + Label style=body fontSize=32 wrap autoSize hitTarget=false
    Key anchor=stretch
      + StoreItemInfoLootbox boxNameText=@Box itemCountText=@Have infoButton=@Info:UIButton resetTimerPanel=@Back resetTimer=@Back:UITimer
      Info : store/info_button anchor=top-right pos=(-110,-150) size=(84,84)
        Icon size=(54,54)
      Box anchor=top pivot=(0.5,1) pos=(0,-480) size=(660,44)
        + Label style=strong fontSize=30 autoSize hitTarget=false
      Have anchor=bottom pivot=(0.5,0) pos=(0,196) size=(600,40)
        + Label style=body fontSize=28 autoSize hitTarget=false
      Back anchor=bottom pivot=(0.5,0) pos=(0,76) size=(300,84)
        + Image sprite=ui/pill hitTarget=false
        + UITimer timerText=@Text m_timeFormat=Mixed
        Text anchor=stretch margin=(16,6,16,10)
          + Label style=number fontSize=36 autoSize hitTarget=false
    Company anchor=bottom-left pivot=(0,0) pos=(10,20) size=(220,300)
      + StoreItemInfoFestival specialUnitInfo=@Figure
      Figure anchor=stretch
        + RigImage look=cobnut hitTarget=false
        + UIUnitInfoIcon figure=@:RigImage
    Goods anchor=stretch-top pivot=(0.5,1) margin=(40,530,40,-766)
      + UIObjectPool prefab=store/entry
      + GridLayout cellSize=(240,236) spacing=(20,20) columns=3 align=Top
    Buy : store/price anchor=bottom pivot=(0.5,0) pos=(0,62) size=(420,124)
