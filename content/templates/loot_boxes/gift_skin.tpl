Gift : loot_boxes/gift
  + UIChestOpeningItemPageSkin anim=@ skinInfo=@:UISkinInfoList
  + UISkinInfoList infoList=(@Thing,@Words/Name)
  Thing
    + UISkinInfoIcon figure=@
    + RigImage look=mamabear hitTarget=false
  Words
    Name anchor=top size=(820,84)
      + UISkinInfoName nameText=@
      + Label style=title fontSize=60 autoSize hitTarget=false
