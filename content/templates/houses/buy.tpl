# The piece that is being tried out, with its price.
Buy anchor=stretch
  + UIHouseDecorBuyWidget widget=@ decorInfo=@Card/Piece rewardInfo=@Card/Reward ownedCountText=@Card/Owned closeButton=@Card/Close costButton=@Card/Pay
  + UIWidget
  Card : houses/sheet
    Close : ui/close anchor=top-right pos=(-16,-4)
      + EscapeButton
    Piece anchor=stretch
      + UIHouseDecorInfoList infoList=(@Icon,@Tags)
      Icon : houses/piece anchor=left pivot=(0,0.5) pos=(70,10) size=(380,400)
        + UIHouseDecorInfoIcon floorMaxSize=1100 wallMaxSize=720
      Tags anchor=top-left pivot=(0,1) pos=(510,-70) size=(500,60)
        + UIHouseDecorInfoTag tagPool=@:UIObjectPool
        + UIObjectPool prefab=houses/tag
        + StackLayout spacing=12
    Reward anchor=top-left pivot=(0,1) pos=(510,-160) size=(220,84)
      + UIChestInfoList chestInfos=(@Icon:UIChestInfo,@Count:UIChestInfo)
      Icon anchor=left pivot=(0,0.5) size=(80,80)
        + UIChestInfoIcon anchorIcon=@:UIAnchor
        + UIAnchor
      Count anchor=stretch margin=(96,0,0,0)
        + Label style=number fontSize=44 align=Left hitTarget=false
        + UIChestInfoCount countText=@:Label showSmallXPrefix=true
    Owned anchor=top-left pivot=(0,1) pos=(510,-262) size=(440,50)
      + Label style=body align=Left hitTarget=false
    Pay : ui/cost_button anchor=bottom-left pivot=(0,0) pos=(506,84) size=(470,160)
