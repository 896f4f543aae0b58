# An item of the series on a round background.
Circle size=(196,196)
  + Image sprite=ui/round@lilac hitTarget=false
  + DecorSeriesCircleView decorIcon=@Decor chestInfo=@Chest
  Decor : houses/piece margin=(44,40,44,50)
  Chest anchor=stretch margin=(36,26,36,36)
    + UIChestInfoList chestInfos=(@Icon,@Count)
    Icon anchor=stretch margin=(10,8,10,14)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon iconType=Large anchorIcon=@:UIAnchor
    Count anchor=stretch-bottom pivot=(0.5,0) size=(0,46)
      + Label style=number fontSize=38 autoSize hitTarget=false
      + UIChestInfoCount countText=@:Label showSmallXPrefix hideWhenSingle panel=@
