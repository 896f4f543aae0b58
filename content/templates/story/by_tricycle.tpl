# The law comes on three wheels.
Transport
  + StoryTransport comesFrom=(2,0,0) seat=(0,0.22,0) parked=(0.52,0,0)
  Wheels pos=(0,0.28) scale=1.3
    + SpriteRenderer sprite=items/tricycle sortingOrder=-1
