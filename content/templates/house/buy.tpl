# The piece that is being tried out, with its price.
Buy anchor=stretch
  + UIHouseDecorBuyWidget widget=@ decorInfo=@Card/Tags rewardInfo=@Card/Reward ownedCountText=@Card/Owned closeButton=@Card/Close costButton=@Card/Pay
  + UIWidget
  Card : ui/panel anchor=bottom pivot=(0.5,0) pos=(0,150) size=(960,400)
    Ribbon inactive
    Picture anchor=left pivot=(0,0.5) pos=(56,0) size=(250,250)
      + Image keepAspect hitTarget=false
    Tags anchor=top-left pivot=(0,1) pos=(330,-60) size=(560,60)
      + UIHouseDecorInfoTag tagPool=@:UIObjectPool
      + UIObjectPool prefab=house/tag
      + StackLayout spacing=12
    Reward anchor=left pivot=(0,0.5) pos=(330,20) size=(190,76)
      + UIChestInfoList chestInfos=(@Icon:UIChestInfo,@Count:UIChestInfo)
      Icon anchor=left pivot=(0,0.5) size=(72,72)
        + UIChestInfoIcon anchorIcon=@:UIAnchor
        + UIAnchor
      Count anchor=stretch margin=(84,0,0,0)
        + Label style=number fontSize=40 align=Left hitTarget=false
        + UIChestInfoCount countText=@:Label showSmallXPrefix=true
    Owned anchor=bottom-left pivot=(0,0) pos=(330,62) size=(220,50)
      + Label style=small align=Left hitTarget=false
    Pay : ui/cost_button anchor=bottom-right pivot=(1,0) pos=(-54,56) size=(320,150)
