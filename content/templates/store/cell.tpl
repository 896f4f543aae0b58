# Something for sale: picture, how much of it, name and price. The card itself tells more; of a key, the button on its corner says what is in the box, of a parcel for the school, what it brings.
Cell size=(295,400)
  + CanvasGroup
  + Image sprite=ui/card
  + UIButton pressScale=0.97
  + SelectableAudioTriggers
  + StoreItemCell itemInfo=@:StoreItemInfoList purchaseButton=@:UIButton costButton=@Price purchasedPanel=@Over cellSize=(295,400)
  + StoreItemInfoIcon iconRndr=@Icon bgGraphic=@:Image
  + StoreItemInfoList infoList=(@:StoreItemInfoIcon,@Name,@Count,@Key,@School,@Limit,@Present,@Value,@Over)
  Icon anchor=top pivot=(0.5,1) pos=(0,-20) size=(164,164)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Count anchor=top-right pivot=(1,1) pos=(-20,-130) size=(130,54)
    + StoreItemInfoRewards rewardPool=@
    + UIObjectPool prefab=store/count
  Name anchor=stretch-top pivot=(0.5,1) margin=(16,188,16,-254)
    + Label style=strong fontSize=30 wrap autoSize hitTarget=false
    + StoreItemInfoNameDesc nameText=@:Label
  Key anchor=stretch
    + StoreItemInfoLootbox itemCountText=@Have infoButton=@Info:UIButton
    Info : store/info_button anchor=top-left pivot=(0,1) pos=(10,-10)
    Have anchor=stretch-top pivot=(0.5,1) margin=(16,254,16,-284)
      + Label style=small fontSize=24 autoSize hitTarget=false
  School anchor=stretch
    + StoreItemInfoMerge buttonInfo=@Info:UIButton
    Info : store/info_button anchor=top-left pivot=(0,1) pos=(10,-10)
  Limit anchor=stretch-top pivot=(0.5,1) margin=(16,254,16,-284)
    + StoreItemInfoPurchaseCount panel=@Left countText=@Left
    Left anchor=stretch
      + Label style=small fontSize=24 autoSize hitTarget=false
  Present anchor=top-right pos=(-8,-8) size=(48,48)
    + StoreItemInfoAlert anchorAlert=@:UIAnchor
    + UIAnchor prefab=hud/badge
  Value : store/value anchor=top-right pivot=(1,1) pos=(8,8)
  Price : store/price anchor=bottom pivot=(0.5,0) pos=(0,16)
  Over : store/back_in anchor=bottom pivot=(0.5,0) pos=(0,18)
