ShopHeader size=(800,56)
  + EnhancedGridCell
  Text anchor=stretch
    + Label style=heading fontSize=36 align=Left hitTarget=false
