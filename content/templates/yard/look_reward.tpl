# A reward that comes with a look.
Reward : loot/panel_reward size=(150,76)
  Count
    + UIResourceInfoCount isGain
