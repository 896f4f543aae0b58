# One offer at a closer look.
Details rect
  + Canvas
  + Raycaster
  + UIWidget
  + StoreOfferDetailsView offerInfo=@Panel:StoreItemInfoList purchaseButton=@Panel/Buy itemPool=@Panel/Goods
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(860,900)
    + StoreItemInfoList infoList=(@Icon,@:StoreItemInfoNameDesc)
    + StoreItemInfoNameDesc nameText=@Ribbon/Title descText=@Text
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Icon anchor=top pivot=(0.5,1) pos=(0,-96) size=(260,260)
      + Image keepAspect hitTarget=false
      + TolAssetSpriteRenderer
      + StoreItemInfoIcon iconRndr=@
    Text anchor=stretch-top pivot=(0.5,1) margin=(90,376,90,-476)
      + Label style=body fontSize=32 wrap autoSize hitTarget=false
    Goods anchor=stretch-top pivot=(0.5,1) margin=(60,490,60,-670)
      + UIObjectPool prefab=loot/reward
      + StackLayout spacing=20 align=Center
    Buy : store/price anchor=bottom pivot=(0.5,0) pos=(0,62) size=(420,124)
