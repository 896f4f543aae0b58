# Something for sale: picture, how much of it, name and price. The card itself tells more.
Cell size=(295,376)
  + CanvasGroup
  + Image sprite=ui/card
  + UIButton pressScale=0.97
  + StoreItemCell itemInfo=@ purchaseButton=@:UIButton costButton=@Price purchasedPanel=@Over cellSize=(295,376)
  + StoreItemInfoList infoList=(@Icon,@Name,@Count)
  Icon anchor=top pivot=(0.5,1) pos=(0,-20) size=(164,164)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
    + StoreItemInfoIcon iconRndr=@
  Count anchor=top-right pivot=(1,1) pos=(-20,-130) size=(130,54)
    + StoreItemInfoRewards rewardPool=@
    + UIObjectPool prefab=store/count
  Name anchor=stretch-top pivot=(0.5,1) margin=(16,190,16,-264)
    + Label style=strong fontSize=30 wrap autoSize hitTarget=false
    + StoreItemInfoNameDesc nameText=@:Label
  Price : store/price anchor=bottom pivot=(0.5,0) pos=(0,16)
  Over anchor=bottom pivot=(0.5,0) pos=(0,18) size=(250,88)
    + Label style=body fontSize=28 wrap autoSize hitTarget=false
    + TermLabel term=Shop/Tomorrow
