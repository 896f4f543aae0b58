# A guest of a story arrives by tricycle.
Transport
  + StoryTransport seat=(0,0.22,0) parked=(0.3,-0.2,0)
  Wheels pos=(0,0.28) scale=1.3
    + SpriteRenderer sprite=items/tricycle sortingOrder=1
