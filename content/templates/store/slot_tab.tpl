# A small tab that filters by slot.
Tab : wardrobe/tab size=(182,80)
  On
    + Image pixelScale=0.75
  Off
    + Image pixelScale=0.75
  Text margin=(10,2,10,14)
    + Label fontSize=28
