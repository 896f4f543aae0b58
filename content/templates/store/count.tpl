# The amount of an item, over the corner of its picture.
Count anchor=stretch
  + UIChestInfoCount countText=@Text showSmallXPrefix hideWhenSingle panel=@Text
  Text anchor=stretch
    + Label style=number fontSize=42 autoSize align=Right hitTarget=false
