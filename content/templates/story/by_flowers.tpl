# A guest of a story arrives with a wheelbarrow of flowers.
Transport
  + StoryTransport seat=(-0.5,0,0) parked=(0.3,-0.2,0)
  Barrow pos=(0,0.24) scale=1.15
    + SpriteRenderer sprite=items/barrow sortingOrder=2
  Flowers pos=(0.02,0.5) scale=0.95
    + SpriteRenderer sprite=items/bouquet sortingOrder=1
