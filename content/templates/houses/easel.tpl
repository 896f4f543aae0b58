# The shop's easel: wallpapers hang in it.
Decor : houses/framed
  + HouseDecorSpriteFramed covers=Wallpaper
  Frame pos=(0,0.357)
    + TolAssetSpriteMask sprite=houses/easel_canvas
  Sample pos=(-0.48,0.85) scale=0.25
