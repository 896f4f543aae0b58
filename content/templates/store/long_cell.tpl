# An offer with room for a description.
Cell size=(920,236)
  + CanvasGroup
  + Image sprite=ui/card
  + UIButton pressScale=0.98
  + StoreItemCell itemInfo=@:StoreItemInfoList purchaseButton=@:UIButton costButton=@Price purchasedPanel=@Over cellSize=(920,236)
  + StoreItemInfoIcon iconRndr=@Icon bgGraphic=@:Image
  + StoreItemInfoList infoList=(@Ground,@:StoreItemInfoIcon,@:StoreItemInfoNameDesc,@:StoreItemInfoSkipItPass,@Key,@More,@Mama,@Present,@Value,@Over)
  + StoreItemInfoNameDesc nameText=@Name descText=@Text
  + StoreItemInfoSkipItPass claimsLeftPanel=@Pass claimsLeftText=@Pass/Left nextTimerPanel=@Pass/Next nextTimer=@Pass/Next/Text
  Ground anchor=left pivot=(0,0.5) pos=(-4,4) size=(236,236)
    + StackLayout align=Center
    + StoreItemInfoBackground anchor=@Place layoutElement=@Place
    Place size=(236,236)
      + LayoutElement
      + UIAnchor
  Icon anchor=left pivot=(0,0.5) pos=(26,4) size=(178,178)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Name anchor=stretch-top pivot=(0.5,1) margin=(226,30,312,-88)
    + Label style=heading fontSize=38 autoSize align=Left hitTarget=false
  Text anchor=stretch margin=(226,92,312,50)
    + Label style=body fontSize=29 wrap autoSize align=TopLeft hitTarget=false
  Key anchor=stretch
    + StoreItemInfoLootbox itemCountText=@Have infoButton=@Info:UIButton
    Info : store/info_button anchor=top-left pivot=(0,1) pos=(10,-10)
    Have anchor=stretch-bottom pivot=(0.5,0) margin=(226,-50,312,18)
      + Label style=small fontSize=25 autoSize align=Left hitTarget=false
  More anchor=stretch margin=(222,86,312,22)
    + StackLayout spacing=6 align=Left
    + UIObjectPool prefab=store/good
    + StoreItemInfoMerge rewardInfo=@First extraRewardPool=@:UIObjectPool anchorAlert=@New
    First : store/good
    New anchor=top-left pos=(110,-6) size=(40,40)
      + LayoutElement ignoreLayout=true
      + UIAnchor prefab=hud/badge
  Mama anchor=left pivot=(0,0.5) pos=(120,-10) size=(100,150)
    + StoreItemInfoSkin skinInfo=@Figure
    Figure anchor=stretch
      + RigImage look=mama_winter hitTarget=false
      + UISkinInfoIcon figure=@:RigImage
  Present anchor=top-right pos=(-8,-8) size=(48,48)
    + StoreItemInfoAlert anchorAlert=@:UIAnchor
    + UIAnchor prefab=hud/badge
  Value : store/value anchor=top-right pivot=(1,1) pos=(8,8)
  Pass anchor=stretch-bottom pivot=(0.5,0) margin=(226,-58,312,16) inactive
    + StackLayout spacing=16 align=Left
    Left size=(200,40)
      + Label style=strong fontSize=26 hitTarget=false
      + FitText maxWidth=260
    Next size=(120,42)
      + Image sprite=ui/pill pixelScale=0.6 hitTarget=false
      Text anchor=stretch margin=(10,2,10,6)
        + Label style=label fontSize=25 autoSize hitTarget=false
  Price : store/price anchor=right pivot=(1,0.5) pos=(-26,2) size=(270,100)
  Over : store/back_in anchor=right pivot=(1,0.5) pos=(-26,2) size=(270,100)
