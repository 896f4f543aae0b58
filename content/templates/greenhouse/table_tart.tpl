# A table with a tart.
Table : greenhouse/table
  + SpriteRenderer sprite=props/table@berry
  On
    + SpriteRenderer sprite=merge/tart
