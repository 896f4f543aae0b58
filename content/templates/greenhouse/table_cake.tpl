# A table with a cake.
Table : greenhouse/table
  + SpriteRenderer sprite=props/table@lilac
  On
    + SpriteRenderer sprite=merge/tiercake
