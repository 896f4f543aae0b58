# A guest of a story arrives by balloon.
Transport
  + StoryTransport comesFrom=(0.3,2.4,0) parked=(0.32,-0.12,0) sec=2.6
  Balloon pos=(0,0.74) scale=1.15
    + SpriteRenderer sprite=pets/balloon@moss sortingOrder=-2
