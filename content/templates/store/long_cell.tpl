# An offer with room for words.
Cell size=(920,236)
  + CanvasGroup
  + Image sprite=ui/card
  + UIButton pressScale=0.98
  + StoreItemCell itemInfo=@ purchaseButton=@:UIButton costButton=@Price purchasedPanel=@Over cellSize=(920,236)
  + StoreItemInfoList infoList=(@Icon,@:StoreItemInfoNameDesc,@:StoreItemInfoSkipItPass)
  + StoreItemInfoNameDesc nameText=@Name descText=@Text
  + StoreItemInfoSkipItPass claimsLeftPanel=@Pass claimsLeftText=@Pass
  Icon anchor=left pivot=(0,0.5) pos=(26,4) size=(178,178)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
    + StoreItemInfoIcon iconRndr=@
  Name anchor=stretch-top pivot=(0.5,1) margin=(226,30,312,-88)
    + Label style=heading fontSize=38 autoSize align=Left hitTarget=false
  Text anchor=stretch margin=(226,92,312,30)
    + Label style=body fontSize=29 wrap autoSize align=TopLeft hitTarget=false
  Pass anchor=stretch-bottom pivot=(0.5,0) margin=(226,-62,312,20) inactive
    + Label style=strong fontSize=26 autoSize align=Left hitTarget=false
  Price : store/price anchor=right pivot=(1,0.5) pos=(-26,2) size=(270,100)
  Over anchor=right pivot=(1,0.5) pos=(-26,2) size=(270,100)
    + Label style=heading fontSize=36 wrap autoSize hitTarget=false
    + TermLabel term=Shop/Yours
