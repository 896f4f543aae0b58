# A button for sale, which opens a box of clothes, and how many the player has.
Button : store/cell
  Key
    Have inactive
  Have anchor=top-right pivot=(1,1) pos=(-14,-14) size=(76,50)
    + Image sprite=ui/pill hitTarget=false
    Text anchor=stretch margin=(6,2,6,8)
      + Label style=label fontSize=28 autoSize hitTarget=false
      + StoreItemPriceFlyUpReciever
