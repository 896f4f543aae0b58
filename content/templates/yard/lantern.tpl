# The lantern yard. Its origin is the picture's upper left corner.
Yard
  + YardView origin=@ vfxDecorLevelUpPool=@Sparkles placementPoints=(@Places/PlacementDecor,@Places/PlacementEntrance,@Places/PlacementSetDropHoney,@Places/PlacementStroll)
  High pos=(1.92857,-0.5) scale=(400,100,1)
    + SpriteRenderer sprite=yard/high color=#63BDE6 sortingLayer=Background sortingOrder=-2
  Meadow
    + SpriteRenderer sprite=yard/meadow sortingLayer=Background
  # Extends the hills for wide windows. Each picture is the mirror image of the one before, so that no seam shows.
  Left1
    + SpriteRenderer sprite=yard/meadow_side flipX=true sortingLayer=Background sortingOrder=-1
  Left2 pos=(-7.71429,0)
    + SpriteRenderer sprite=yard/meadow_side sortingLayer=Background sortingOrder=-1
  Right1 pos=(7.71429,0)
    + SpriteRenderer sprite=yard/meadow_side flipX=true sortingLayer=Background sortingOrder=-1
  Right2 pos=(7.71429,0)
    + SpriteRenderer sprite=yard/meadow_side sortingLayer=Background sortingOrder=-1
  Left3 pos=(-7.71429,0)
    + SpriteRenderer sprite=yard/meadow_side flipX=true sortingLayer=Background sortingOrder=-1
  Right3 pos=(15.42857,0)
    + SpriteRenderer sprite=yard/meadow_side flipX=true sortingLayer=Background sortingOrder=-1
  # The neighbours' houses, visible only in wide windows.
  CottageLeft px=(-800,905) scale=0.5
    + SpriteRenderer sprite=yard/cottage@teal sortingLayer=Background sortingOrder=1
  FenceLeft px=(-545,905) scale=0.55
    + SpriteRenderer sprite=yard/fence_long sortingLayer=Background sortingOrder=2
  TreeLeft px=(-300,1040) scale=0.9
    + SpriteRenderer sprite=yard/tree sortingLayer=Background sortingOrder=3
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  FlowersLeft px=(-560,1250) scale=0.85
    + SpriteRenderer sprite=yard/flowerbed@coral sortingLayer=Background sortingOrder=4
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  TreeFarLeft px=(-960,1290) scale=1.15
    + SpriteRenderer sprite=yard/tree sortingLayer=Background sortingOrder=5
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  FlowersFarLeft px=(-420,1560) scale=1
    + SpriteRenderer sprite=yard/flowerbed sortingLayer=Background sortingOrder=6
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  CottageRight px=(1800,905) scale=0.55
    + SpriteRenderer sprite=yard/cottage@lilac sortingLayer=Background sortingOrder=1
  FenceRight px=(1530,905) scale=0.55
    + SpriteRenderer sprite=yard/fence_long sortingLayer=Background sortingOrder=2
  TreeRight px=(1400,1060) scale=1
    + SpriteRenderer sprite=yard/tree sortingLayer=Background sortingOrder=3
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  FlowersRight px=(1700,1230) scale=0.85
    + SpriteRenderer sprite=yard/flowerbed sortingLayer=Background sortingOrder=4
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  TreeFarRight px=(2060,1330) scale=1.2
    + SpriteRenderer sprite=yard/tree sortingLayer=Background sortingOrder=5
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  FlowersFarRight px=(1500,1560) scale=1
    + SpriteRenderer sprite=yard/flowerbed@lilac sortingLayer=Background sortingOrder=6
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  FrondLeft px=(-30,1800) scale=0.9
    + SpriteRenderer sprite=yard/frond sortingLayer=Foreground
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  FrondRight px=(1110,1800) scale=(-0.9,0.9,1)
    + SpriteRenderer sprite=yard/frond sortingLayer=Foreground
    + Animator controller=sway_tree
    + AnimRandomCycleOffset
  Butterfly1 px=(330,1010) scale=0.62
    + Butterfly
    + SpriteRenderer sprite=yard/butterfly sortingLayer=Foreground
  Butterfly2 px=(800,1250) scale=0.5
    + Butterfly pace=0.53 beat=13
    + SpriteRenderer sprite=yard/butterfly@lilac sortingLayer=Foreground
  Sparkles
    + GameObjectPool prefab=houses/sparkle
  # The positions of the decor, and where visitors enter, walk and leave honey.
  Places
    PlacementDecor
      + PlacementSet setPlacements=(@PlacementMailbox,@PlacementFlowerbed,@PlacementFence,@PlacementBench,@PlacementTree,@PlacementLamp,@PlacementPond,@PlacementCottage,@PlacementBeehive,@PlacementWell)
      PlacementMailbox px=(450,1150)
        + PlacementObject
      PlacementFlowerbed px=(215,1290)
        + PlacementObject
      PlacementFence px=(300,960)
        + PlacementObject
      PlacementBench px=(880,1440)
        + PlacementObject
      PlacementTree px=(190,1120)
        + PlacementObject
      PlacementLamp px=(335,1660)
        + PlacementObject
      PlacementPond px=(850,1240)
        + PlacementObject
      PlacementCottage px=(765,884)
        + PlacementObject
      PlacementBeehive px=(970,1040)
        + PlacementObject
      PlacementWell px=(160,1500)
        + PlacementObject
    PlacementEntrance px=(560,2212)
      + PlacementPt
    PlacementSetDropHoney px=(826,1624)
      + PlacementSet setPlacements=(@PlacementDropHoney)
      PlacementDropHoney
        + PlacementLine start=@PlacementDropHoneyLeft end=@PlacementDropHoneyRight
        PlacementDropHoneyLeft px=(-170,20)
          + PlacementPt
        PlacementDropHoneyRight px=(120,60)
          + PlacementPt
    PlacementStroll px=(560,1430)
      + PlacementRect size=(1,2.1)
