# The total amount in a box.
Total rect size=(150,60) scale=0.00357143
  + Canvas mode=World sortingOrder=2
  + UIButton
  Text anchor=stretch
    + Label style=gain fontSize=50 autoSize
    + UIResourceInfoCount text=@:Label
