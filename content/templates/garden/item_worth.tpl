# The value of a tip, shown where it fell. A former value comes first and is struck out.
Worth rect size=(220,70) scale=0.00357143
  + Canvas mode=World sortingLayer=Foreground sortingOrder=4
  + CanvasGroup
  + Animator controller=item_worth
  + FollowObject offsetTranslation=(0,0.26,0)
  + UIItemView anim=@:Animator followObj=@:FollowObject uiReward=@Reward finalRewardPanel=@Final uiFinalReward=@Final
  Reward anchor=stretch
    + Label style=gain fontSize=38 autoSize hitTarget=false
    + UIResourceInfoCount text=@:Label
    Strike anchor=center size=(130,10) angle=-8 inactive
      + Image sprite=ui/round@coral hitTarget=false
  Final anchor=stretch inactive
    + Label style=gain fontSize=44 autoSize hitTarget=false
    + UIResourceInfoCount text=@:Label
