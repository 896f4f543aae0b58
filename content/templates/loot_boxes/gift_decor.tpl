Gift : loot_boxes/gift
  + UIChestOpeningItemPageHouseDecor anim=@ houseDecorInfo=@Thing/Piece headerText=@Words/Name chestInfo=@Words/Count
  Thing
    Piece : houses/piece
  Words
    Name anchor=top size=(820,84)
      + Label style=title fontSize=60 autoSize hitTarget=false
    Count anchor=top pos=(0,-92) size=(500,84)
      + Label style=gain fontSize=64 autoSize hitTarget=false
      + UIChestInfoCount countText=@:Label hideWhenSingle panel=@
