# A piece in the shop; a ribbon covers it when it is sold.
ShopCell size=(280,360)
  + Image sprite=ui/card
  + UIButton pressScale=0.96
  + UIDecorShopDecorCell button=@:UIButton decorInfo=@Icon anchorAnimated=@Moves costButton=@Price:UICostButton soldOutPanel=@Sold soldOutText=@Sold/Text
  + SelectableAudioTriggers
  Icon : houses/piece anchor=stretch margin=(30,24,30,110)
  Price anchor=bottom pivot=(0.5,0) pos=(0,20) size=(200,84)
    + Image sprite=ui/btn_orange pixelScale=0.7 hitTarget=false
    + ButtonInk
    + UICostButton costInfo=@Icon costText=@Count nonAdsCostPanel=@Count notEnoughTextColor=#FFB3A0
    Icon anchor=left pos=(44,6) size=(50,50)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon anchorIcon=@:UIAnchor
    Count anchor=stretch margin=(76,6,16,18)
      + Label style=button_orange fontSize=34 autoSize hitTarget=false
  Sold anchor=bottom pivot=(0.5,0) pos=(0,28) size=(220,70) inactive
    + Image sprite=ui/ribbon hitTarget=false
    Text anchor=stretch margin=(30,6,30,22)
      + Label style=label autoSize hitTarget=false
  Moves anchor=top-left pos=(10,-10) size=(52,52)
    + UIAnchor prefab=houses/moves
