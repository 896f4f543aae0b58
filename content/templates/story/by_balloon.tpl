# The patchwork balloon that has lost its way once and found it again.
Transport
  + StoryTransport comesFrom=(0.5,2.4,0) seat=(0,0.05,0) parked=(0.5,0.72,0) sec=2.6
  + SpriteRenderer sprite=pets/balloon@moss sortingOrder=-2
