# Every day is somebody's birthday.
Table : greenhouse/table
  + SpriteRenderer sprite=props/table@lilac
  On
    + SpriteRenderer sprite=merge/tiercake
