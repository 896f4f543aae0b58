# The ground under the houses, wide enough for the widest window.
Ground
  Ground0 pos=(-13.5,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Ground1 pos=(-9.6429,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Ground2 pos=(-5.7857,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Ground3 pos=(-1.9286,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Ground4 pos=(1.9286,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Ground5 pos=(5.7857,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Ground6 pos=(9.6429,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
