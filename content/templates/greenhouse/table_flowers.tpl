# For somebody who waits for somebody.
Table : greenhouse/table
  + SpriteRenderer sprite=props/table@sun
  On
    + SpriteRenderer sprite=items/bouquet
