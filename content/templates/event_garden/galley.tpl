# The ship that is the house of the regatta's garden.
Galley : garden/garden
  Ground
    Ground0
      + SpriteRenderer sprite=floor/sea
    Ground1
      + SpriteRenderer sprite=floor/sea
    Ground2
      + SpriteRenderer sprite=floor/sea
    Ground3
      + SpriteRenderer sprite=floor/sea sortingOrder=-2
      Hull
        + SpriteRenderer sprite=floor/hull sortingLayer=Background sortingOrder=-1
    Ground4
      + SpriteRenderer sprite=floor/sea
    Ground5
      + SpriteRenderer sprite=floor/sea
    Ground6
      + SpriteRenderer sprite=floor/sea
  # The sea instead of hills, up to the horizon.
  Hills
    Hills0 pos=(-13.5,0.95)
      + SpriteRenderer sprite=floor/sea
    Hills1 pos=(-9.6429,0.95)
      + SpriteRenderer sprite=floor/sea
    Hills2 pos=(-5.7857,0.95)
      + SpriteRenderer sprite=floor/sea
    Hills3 pos=(-1.9286,0.95)
      + SpriteRenderer sprite=floor/sea
    Hills4 pos=(1.9286,0.95)
      + SpriteRenderer sprite=floor/sea
    Hills5 pos=(5.7857,0.95)
      + SpriteRenderer sprite=floor/sea
    Hills6 pos=(9.6429,0.95)
      + SpriteRenderer sprite=floor/sea
  Yard inactive
  Roof
    Mast px=(0,-136)
      + SpriteRenderer sprite=floor/mast sortingLayer=Background sortingOrder=-1
  # The nearest waves, in front of the ship.
  Waves
    + Animator controller=waves
    Sea0 pos=(-13.5,-0.3)
      + SpriteRenderer sprite=floor/sea sortingLayer=Background
    Sea1 pos=(-9.6429,-0.3)
      + SpriteRenderer sprite=floor/sea sortingLayer=Background
    Sea2 pos=(-5.7857,-0.3)
      + SpriteRenderer sprite=floor/sea sortingLayer=Background
    Sea3 pos=(-1.9286,-0.3)
      + SpriteRenderer sprite=floor/sea sortingLayer=Background
    Sea4 pos=(1.9286,-0.3)
      + SpriteRenderer sprite=floor/sea sortingLayer=Background
    Sea5 pos=(5.7857,-0.3)
      + SpriteRenderer sprite=floor/sea sortingLayer=Background
    Sea6 pos=(9.6429,-0.3)
      + SpriteRenderer sprite=floor/sea sortingLayer=Background
