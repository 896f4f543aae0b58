# One of the investor's presents.
Offer size=(760,150)
  + Image sprite=ui/card
  Reward : loot/panel_reward anchor=left pivot=(0,0.5) pos=(30,0) size=(290,84)
  Take : ui/cost_button anchor=right pivot=(1,0.5) pos=(-20,0) size=(360,124)
