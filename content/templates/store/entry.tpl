# One of the things that are for sale; for furniture, also how many of it the player has.
Entry : loot_boxes/entry
  + UIChestInfoList chestInfos=(@Icon,@Count,@Name,@Owned)
  Owned anchor=top-right pivot=(1,1) pos=(10,8) size=(148,46)
    + Image sprite=ui/pill pixelScale=0.6 hitTarget=false
    + UIChestInfoOwned text=@Text
    Text anchor=stretch margin=(12,2,12,6)
      + Label style=label fontSize=24 autoSize hitTarget=false
