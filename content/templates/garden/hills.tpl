# The hills behind the houses, wide enough for the widest window.
Hills
  Hills0 pos=(-13.5,0)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
  Hills1 pos=(-9.6429,0)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
  Hills2 pos=(-5.7857,0)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
  Hills3 pos=(-1.9286,0)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
  Hills4 pos=(1.9286,0)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
  Hills5 pos=(5.7857,0)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
  Hills6 pos=(9.6429,0)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
