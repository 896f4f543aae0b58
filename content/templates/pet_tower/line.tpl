# A shelf with its boxes.
Line size=(760,138)
  + UITowerGridLineView BoxesPool=@Boxes DimLayer=@Gold
  Gold anchor=stretch margin=(26,4,26,28)
    + Fill color=#FFCB4566 hitTarget=false
  Boxes anchor=stretch margin=(90,0,90,26)
    + StackLayout spacing=66 align=Bottom
    + UIObjectPool prefab={path=pet_tower/box}
