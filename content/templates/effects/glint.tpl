# A spark of light that comes and goes, for shiny objects.
Glint
  + SpriteRenderer sprite=effects/spark sortingLayer=Background sortingOrder=8
  + Animator controller=glint
  + AnimRandomCycleOffset
