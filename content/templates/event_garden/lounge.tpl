# The lounge below deck.
Lounge : garden/lounge
  Picture px=(500,134) scale=0.74
    + SpriteRenderer sprite=props/lifering
  Picture2 px=(640,134) scale=0.9
    + SpriteRenderer sprite=hud/map
