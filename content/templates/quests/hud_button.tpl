# The quest: what is wanted and how far it is. It glows when there is something to take. The beads count to the quest that pays in more gems.
Quest size=(128,186)
  + QuestHudButton button=@:UIButton icon=@Disc/Icon progress=@Bar/Fill completedPanel=@Done inProgressPanel=@Bar prestigePanel=@Renovate prestigeRewardsPool=@Renovate/Rewards:UIObjectPool completedRewardInfo=@Done/Reward:UIResourceInfoList
      numQuestBars=(@Beads/1,@Beads/2,@Beads/3,@Beads/4) numQuestBarEmptyColor=#A98BA3 numQuestBarFilledColor=#FFFFFF
  + UIButton
  + Image color=#00000000
  # The house is ready for its renovation, and this is what comes with it.
  Renovate anchor=top pivot=(1,1) pos=(0,-2) size=(330,108)
    + Image sprite=ui/tag hitTarget=false
    Text anchor=stretch-top pivot=(0.5,1) margin=(24,8,66,-50)
      + Label style=heading fontSize=30 autoSize hitTarget=false
      + TermLabel term=Button/Renovate label=@:Label
    Rewards anchor=stretch-bottom pivot=(0.5,0) margin=(16,-58,60,12)
      + StackLayout spacing=2 align=Center
      + UIObjectPool prefab=quests/hud_reward activeTransform=@
    Halo anchor=right pivot=(0.5,0.5) size=(118,118)
      + Image sprite=ui/round@sun hitTarget=false
      + AnimSimple loop duration=1.4 animateScale scale="0:1 0.5:1.1 1:1"
  Disc anchor=top pivot=(0.5,1) size=(112,112)
    + Image sprite=ui/round hitTarget=false
    Icon anchor=center pos=(0,4) size=(78,78)
      + Image sprite=hud/quest keepAspect hitTarget=false
  Bar anchor=top pivot=(0.5,1) pos=(0,-118) size=(112,26)
    + Image sprite=ui/bar_frame pixelScale=0.5 hitTarget=false
    Fill anchor=stretch margin=(4,4,4,5)
      + Image sprite=ui/bar_fill pixelScale=0.5 fillDirection=Right hitTarget=false
  Done anchor=top pivot=(0.5,1) size=(128,150)
    Badge : hud/badge anchor=top-right pos=(-8,-8)
    Reward anchor=bottom pivot=(0.5,0) size=(128,40)
      + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
      + UIResourceInfoList infos=(@Icon:UIResourceInfoIcon,@Count:UIResourceInfoCount)
      Icon anchor=left pos=(-6,2) size=(44,44)
        + Image keepAspect hitTarget=false
        + UIResourceInfoIcon image=@:Image
      Count anchor=stretch margin=(40,2,8,6)
        + Label style=label fontSize=24 autoSize hitTarget=false
        + UIResourceInfoCount text=@:Label colorChangeMode=None
  Beads anchor=bottom pivot=(0.5,0) size=(128,36)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    + StackLayout spacing=4 align=Center padding=(8,2,6,5)
    1 size=(22,22)
      + Image sprite=ui/round@sun hitTarget=false
    2 size=(22,22)
      + Image sprite=ui/round@sun hitTarget=false
    3 size=(22,22)
      + Image sprite=ui/round@sun hitTarget=false
    4 size=(32,32)
      + Image sprite=hud/gem keepAspect hitTarget=false
