# A gardener from a box.
Gift : loot_boxes/gift
  + UIChestOpeningItemPageUnit anim=@ unitInfo=@:UIUnitInfoList
  + UIUnitInfoList infoList=(@Bear,@Words/Name)
  Bear anchor=center pos=(0,-60) size=(420,520)
    + RigImage look=zephyr hitTarget=false
    + UIUnitInfoIcon figure=@:RigImage
  Words
    Name anchor=top size=(820,84)
      + Label style=title fontSize=60 autoSize hitTarget=false
      + UIUnitInfoName nameText=@:Label
