Coin scale=0.26
  + SpriteRenderer sprite=hud/coin sortingOrder=14
