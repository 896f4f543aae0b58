# A speech bubble with one picture in it; its tip is the origin.
Bubble
  + SpriteRenderer sprite=ui/bubble sortingOrder=30
  + CropOrderView iconRenderer=@Icon
  + BoxCollider size=(0.42,0.44) offset=(0,0.25)
  + SelectableObject
  Icon px=(0,-64) scale=0.62
    + SpriteRenderer sprite=items/carrot sortingOrder=31
