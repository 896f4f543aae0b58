# The hearts that a piece brings when it is bought for the first time.
Hearts size=(66,66)
  + UIHouseDecorInfoUnlockReward rewardInfo=@Heart
  Heart anchor=stretch
    + Image sprite=hud/heart hitTarget=false
    + UIChestInfoCount countText=@Text showNumberOnly
    Text anchor=stretch margin=(6,4,6,8)
      + Label style=label fontSize=30 autoSize hitTarget=false
