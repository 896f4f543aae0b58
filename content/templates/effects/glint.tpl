# A spark of light that comes and goes. Put one where a thing shines.
Glint
  + SpriteRenderer sprite=effects/spark sortingLayer=Background sortingOrder=8
  + Animator controller=glint
  + AnimRandomCycleOffset
