# What a look brings besides itself.
Reward : loot/panel_reward size=(150,76)
  Count
    + UIResourceInfoCount isGain
