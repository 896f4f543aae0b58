# A room as it is handed over. Its origin is the picture's upper left corner. Houses add the places of what is wished for.
Room
  + HouseView origin=@ unitParent=@Things vfxDecorCreatePool=@Sparkles
      decorPlacements=({decorType=Flooring parent=@Floor},{decorType=Wallpaper parent=@Wall},{decorType=WallItem parent=@Wall},{decorType=FloorItem parent=@Things},{decorType=Accessories parent=@Things})
  Floor px=(0,598)
  Wall
  Things
  Places
  Light
    + SpriteRenderer sprite=room/light sortingLayer=Foreground color=#FFFFFF66
  Sparkles
    + GameObjectPool prefab=houses/sparkle
