# A table with flowers.
Table : greenhouse/table
  + SpriteRenderer sprite=props/table@sun
  On
    + SpriteRenderer sprite=items/bouquet
