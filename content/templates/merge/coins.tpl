Coins : hud/counter size=(236,72) anchor=left pivot=(0,0.5) pos=(50,0)
  + ResourceView specType=MergeCoinMagicSchool
  Icon
    + Image sprite=merge/coin
  Plus inactive
