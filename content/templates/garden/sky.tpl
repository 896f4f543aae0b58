# Hangs on the camera: so far away that it goes along. Sun and clouds stand to the sides, for wide windows.
Sky
  Air scale=(300,7,1)
    + SpriteRenderer sprite=sky/air sortingLayer=Background sortingOrder=-9
  Sun pos=(-4.4,1.9)
    + SpriteRenderer sprite=sky/sun sortingLayer=Background sortingOrder=-8
  Cloud1 pos=(-3.1,0.9)
    + SpriteRenderer sprite=sky/cloud sortingLayer=Background sortingOrder=-7
  Cloud2 pos=(-5.5,0.35) scale=0.7
    + SpriteRenderer sprite=sky/cloud flipX=true sortingLayer=Background sortingOrder=-7
  Cloud3 pos=(3.4,1.7) scale=0.85
    + SpriteRenderer sprite=sky/cloud flipX=true sortingLayer=Background sortingOrder=-7
  Cloud4 pos=(5,0.7) scale=1.15
    + SpriteRenderer sprite=sky/cloud sortingLayer=Background sortingOrder=-7
  Cloud5 pos=(6.6,2.3) scale=0.7
    + SpriteRenderer sprite=sky/cloud sortingLayer=Background sortingOrder=-7
