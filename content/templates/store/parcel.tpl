# A small card with something to pay houses with.
Parcel size=(306,150)
  + CanvasGroup
  + Image sprite=ui/card
  + UIButton pressScale=0.97
  + StoreItemCell itemInfo=@ purchaseButton=@:UIButton costButton=@Price purchasedPanel=@Over
  + StoreItemInfoList infoList=(@Icon,@Count)
  Icon anchor=left pivot=(0,0.5) pos=(14,0) size=(84,84)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
    + StoreItemInfoIcon iconRndr=@
  Count anchor=stretch-top pivot=(0.5,1) margin=(104,12,16,-60)
    + Label style=number fontSize=38 autoSize hitTarget=false
    + UIResourceInfoCount text=@:Label
    + StoreItemInfoResource resourceInfo=@:UIResourceInfoCount
  Price : store/price anchor=bottom-right pivot=(1,0) pos=(-14,14) size=(188,70)
    Cost margin=(12,4,12,12)
  Over inactive
