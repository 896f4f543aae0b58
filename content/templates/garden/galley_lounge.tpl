# The lounge below deck.
Lounge : garden/lounge
  Picture px=(452,134) scale=0.74
    + SpriteRenderer sprite=props/lifering
  Picture2 px=(626,132) scale=1
    + SpriteRenderer sprite=hud/map
