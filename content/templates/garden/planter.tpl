# A wooden box. The planters of the later chapters only look different.
Planter
  + PlanterView spriteRenderer=@:SpriteRenderer picture=props/planter
  + SpriteRenderer sortingOrder=10
