# What lies in a box in all.
Total rect size=(150,60) scale=0.00357143
  + Canvas mode=World sortingOrder=2
  + UIItemBoxView uiTotalValue=@Text
  Text anchor=stretch
    + Label style=gain fontSize=50 autoSize hitTarget=false
    + UIResourceInfoCount text=@:Label
