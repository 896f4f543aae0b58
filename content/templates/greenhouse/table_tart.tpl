# Where there is always something sweet.
Table : greenhouse/table
  + SpriteRenderer sprite=props/table@berry
  On
    + SpriteRenderer sprite=merge/tart
