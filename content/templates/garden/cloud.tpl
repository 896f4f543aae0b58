# A drifting cloud.
Cloud
  + Animator controller=drift
  + AnimRandomCycleOffset
  Shape
    + SpriteRenderer sprite=sky/cloud sortingLayer=Background sortingOrder=-7
