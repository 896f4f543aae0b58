# The sky. It moves with the camera, since it is far away. Sun and clouds are at the sides, for wide windows.
Sky
  Air scale=(300,7,1)
    + SpriteRenderer sprite=sky/air sortingLayer=Background sortingOrder=-9
  Sun pos=(-4.4,1.9)
    + SpriteRenderer sprite=sky/sun sortingLayer=Background sortingOrder=-8
  Cloud1 : garden/cloud pos=(-3.1,0.9)
  Cloud2 : garden/cloud pos=(-5.5,0.35) scale=0.7
    Shape
      + SpriteRenderer flipX=true
  Cloud3 : garden/cloud pos=(3.4,1.7) scale=0.85
    Shape
      + SpriteRenderer flipX=true
  Cloud4 : garden/cloud pos=(5,0.7) scale=1.15
  Cloud5 : garden/cloud pos=(6.6,2.3) scale=0.7
