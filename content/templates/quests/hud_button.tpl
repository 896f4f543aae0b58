# The current quest: its goal, progress and reward. It glows when the reward can be claimed. The beads count the quests until one with more
# gems.
Quest size=(128,154)
  + QuestHudButton button=@:UIButton icon=@Disc/Icon mainPanel=@Main descText=@Main/What inProgressPanel=@Main/Running progress=@Main/Running/Bar/Fill curProgressText=@Main/Running/Bar/Now maxProgressText=@Main/Running/Bar/Goal
      rewardInfo=@Main/Running/Reward completedPanel=@Main/Done completedRewardInfo=@Main/Done/Reward prestigePanel=@Renovate prestigeRewardsPool=@Renovate/Rewards:UIObjectPool prestigeViewPrefab=renovation/map
      numQuestBarFirst=@Beads/First numQuestBarMidPool=@Beads/Between:UIObjectPool numQuestBarLast=@Beads/Last numQuestBarEmptyColor=#A98BA3 numQuestBarFilledColor=#FFFFFF
  + UIButton
  + SelectableAudioTriggers
  + Image color=#00000000
  Main anchor=top-right pivot=(1,1) pos=(-56,-4) size=(392,106)
    + Image sprite=ui/tag
    Done anchor=stretch
      + Image sprite=ui/tag color=#DDF2B4 hitTarget=false
      Halo anchor=right pivot=(0.5,0.5) pos=(-8,0) size=(122,122)
        + Image sprite=ui/round@sun hitTarget=false
        + AnimSimple loop duration=1.4 animateScale scale="0:1 0.5:1.1 1:1"
      Check anchor=bottom-left pivot=(0,0) pos=(24,13) size=(42,42)
        + Image sprite=ui/tick color=#6FA35A keepAspect hitTarget=false
      Reward : quests/hud_reward anchor=bottom pivot=(0.5,0) pos=(-20,11) size=(140,46)
    What anchor=stretch-top pivot=(0.5,1) margin=(22,8,64,-50)
      + Label style=heading fontSize=27 autoSize align=Left hitTarget=false
    Running anchor=stretch-bottom pivot=(0.5,0) margin=(18,-56,58,12)
      Bar anchor=left pivot=(0,0.5) size=(178,38)
        + Image sprite=ui/bar_frame pixelScale=0.7 hitTarget=false
        Fill anchor=stretch margin=(5,5,5,6)
          + Image sprite=ui/bar_fill pixelScale=0.7 fillDirection=Right hitTarget=false
        Now anchor=(0,0,0.5,1) margin=(8,2,8,4)
          + Label style=label fontSize=23 autoSize align=Right hitTarget=false
        Slash anchor=center pos=(0,1) size=(14,32)
          + Label text=/ style=label fontSize=23 hitTarget=false
        Goal anchor=(0.5,0,1,1) margin=(8,2,8,4)
          + Label style=label fontSize=23 autoSize align=Left hitTarget=false
      Reward : quests/hud_reward anchor=right pivot=(1,0.5) size=(130,44)
  # Shown when the house is ready for its renovation, with the rewards for it.
  Renovate anchor=top pivot=(1,1) pos=(0,-2) size=(424,108)
    + Image sprite=ui/tag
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
  Beads anchor=bottom pivot=(0.5,0) size=(128,36)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    + StackLayout spacing=4 align=Center padding=(8,2,6,5)
    First : quests/bead
    Between size=(48,22)
      + StackLayout spacing=4 align=Center
      + UIObjectPool prefab=quests/bead activeTransform=@
    Last size=(32,32)
      + Image sprite=hud/gem keepAspect hitTarget=false
