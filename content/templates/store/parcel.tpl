# A small offer of honey or other currency for the houses.
Parcel size=(226,160)
  + CanvasGroup
  + Image sprite=ui/card
  + UIButton pressScale=0.97
  + StoreItemCell itemInfo=@ purchaseButton=@:UIButton costButton=@Price purchasedPanel=@Over
  + StoreItemInfoList infoList=(@Icon,@Count)
  Icon anchor=top-left pivot=(0,1) pos=(16,-10) size=(70,70)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
    + StoreItemInfoIcon iconRndr=@
  Count anchor=stretch-top pivot=(0.5,1) margin=(92,18,14,-72)
    + Label style=number fontSize=38 autoSize hitTarget=false
    + UIResourceInfoCount text=@:Label
    + StoreItemInfoResource resourceInfo=@:UIResourceInfoCount
  Price : store/price anchor=stretch-bottom pivot=(0.5,0) margin=(12,-82,12,10)
    Cost margin=(12,4,12,12)
      Count
        + Label fontSize=29
        + FitText maxWidth=172
  Over inactive
