# An offer inside the panel of the event that it belongs to.
Cell size=(228,196)
  + CanvasGroup
  + Image sprite=ui/card pixelScale=0.8
  + UIButton pressScale=0.97
  + StoreItemCell itemInfo=@ purchaseButton=@:UIButton costButton=@Price purchasedPanel=@Over
  + StoreItemInfoList infoList=(@Icon,@Count)
  Icon anchor=top-left pivot=(0,1) pos=(36,-14) size=(86,86)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
    + StoreItemInfoIcon iconRndr=@
  Count anchor=top-right pivot=(1,1) pos=(-30,-26) size=(110,64)
    + StoreItemInfoRewards rewardPool=@
    + UIObjectPool prefab=store/count
  Price : store/price anchor=bottom pivot=(0.5,0) pos=(0,10) size=(212,84)
    Cost margin=(9,6,9,16)
      Count
        + Label fontSize=25
        + FitText maxWidth=190
  Over anchor=bottom pivot=(0.5,0) pos=(0,14) size=(240,76)
    + Label style=body fontSize=26 wrap autoSize hitTarget=false
    + TermLabel term=Shop/Tomorrow
