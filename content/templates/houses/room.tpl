# An empty room. Its origin is the picture's upper left corner. Templates of wishes add the places of their pieces.
Room
  + HouseView origin=@ vfxDecorCreatePool=@Sparkles placementPoints=(@PlacementDoor,@PlacementWindow,@PlacementStroll)
      decorPlacements=({decorType=Flooring parent=@Floor},{decorType=Wallpaper parent=@Wall},{decorType=WallItem parent=@Wall},{decorType=FloorItem parent=@Things},{decorType=Accessories parent=@Things})
  Floor px=(0,598)
  Wall
  Things
  Places
  # Where the residents stand and walk about.
  PlacementDoor px=(168,834)
    + PlacementPt
  PlacementWindow px=(938,846)
    + PlacementPt isFaceRight=false
  PlacementStroll px=(540,790)
    + PlacementRect size=(3,0.5)
  Light
    + SpriteRenderer sprite=room/light sortingLayer=Foreground color=#FFFFFF66
  Sparkles
    + GameObjectPool prefab=houses/sparkle
