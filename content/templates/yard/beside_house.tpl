# The objects to the left and right of the house in the garden.
BesideHouse
  Fence0 pos=(-2.75,0.06)
    + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
  Fence1 pos=(-4.03,0.06)
    + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
  Fence2 pos=(-5.31,0.06)
    + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
  Tree0 pos=(-3.35,0.02) scale=1.05
    + SpriteRenderer sprite=yard/tree sortingLayer=Background sortingOrder=-2
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  Tree1 pos=(-5.6,0.04) scale=0.85
    + SpriteRenderer sprite=yard/tree sortingLayer=Background sortingOrder=-2
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  Mailbox pos=(-2.25,0.03) scale=0.9
    + SpriteRenderer sprite=yard/mailbox sortingLayer=Background sortingOrder=-2
  Flowers0 pos=(-4.5,0.06) scale=0.9
    + SpriteRenderer sprite=yard/flowerbed sortingLayer=Background sortingOrder=-2
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  Fence3 pos=(2.75,0.06)
    + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
  Fence4 pos=(4.03,0.06)
    + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
  Fence5 pos=(5.31,0.06)
    + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
  Flowers1 pos=(2.6,0.06) scale=0.95
    + SpriteRenderer sprite=yard/flowerbed sortingLayer=Background sortingOrder=-2
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  Tree2 pos=(4.3,0.02) scale=1.2
    + SpriteRenderer sprite=yard/tree sortingLayer=Background sortingOrder=-2
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  Flowers2 pos=(5.6,0.06) scale=0.8
    + SpriteRenderer sprite=yard/flowerbed sortingLayer=Background sortingOrder=-2
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
