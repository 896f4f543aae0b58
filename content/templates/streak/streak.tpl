# The daily streak.
Streak rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + UIDailyStreakView streakDayText=@Panel/Day streakDayStrike=@Panel/Strike streakLabelText=@Panel/Label
      weekCells=(@Panel/Week/1,@Panel/Week/2,@Panel/Week/3,@Panel/Week/4,@Panel/Week/5,@Panel/Week/6,@Panel/Week/7)
      streakVfxPool=@Panel/Sparks calendarBounceTarget=@Panel/Week heroBeatAnim=@Panel/Advance/Hero:AnimSimple calendarIdleParticles=@Panel/Glitter patternImage=@Panel/Paper keptColor=#F6BE4530 brokenColor=#A98AD040
      advancePanel=@Panel/Advance oldGoldProfitText=@Panel/Advance/Prizes/Gold/Old riseArrow=@Panel/Advance/Prizes/Gold/Arrow newGoldProfitText=@Panel/Advance/Prizes/Gold/New giftInfo=@Panel/Advance/Prizes/Gems
      continueButton=@Panel/Advance/Go:UIButton continueText=@Panel/Advance/Go/Label/Text
      breakPanel=@Panel/Break useChargeButton=@Panel/Break/Patch:UIButton repairButton=@Panel/Break/Mend startOverButton=@Panel/Break/Over:UIButton repairChargesView=@Panel/Break/Patches outlookText=@Panel/Break/Outlook
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_prizes size=(940,1060)
    Ribbon
      Title
        + TermLabel term=Streak/Ribbon
    Day anchor=top pivot=(0.5,1) pos=(0,-118) size=(600,120)
      + Label style=heading fontSize=92 autoSize hitTarget=false
    # A broken streak is struck out until the player repairs it or begins a new one.
    Strike anchor=top pivot=(0.5,0.5) pos=(0,-176) size=(420,16) angle=4
      + Fill color=#EE7C5E hitTarget=false
    Label anchor=top pivot=(0.5,1) pos=(0,-240) size=(780,50)
      + Label style=body fontSize=32 autoSize hitTarget=false
    Week anchor=top pivot=(0.5,1) pos=(0,-312) size=(840,190)
      + ShowItemsSequentially items=(@1,@2,@3,@4,@5,@6,@7) startDelay=0.2 gapTime=0.07 animDuration=0.3 scaleXCurve="0:0 0.65:1.12 1:1" scaleYCurve="0:0 0.65:1.12 1:1"
      1 : streak/day pos=(-360,0)
      2 : streak/day pos=(-240,0)
      3 : streak/day pos=(-120,0)
      4 : streak/day pos=(0,0)
      5 : streak/day pos=(120,0)
      6 : streak/day pos=(240,0)
      7 : streak/day pos=(360,0)
    Glitter anchor=top pos=(0,-406)
      + ParticleSystem sprites=[effects/spark] rate=2.5 life=(0.9,1.6) speed=(4,16) spread=180 area=(840,190) startSize=0.4 sizeOverLife="0:0 0.5:1 1:0"
    Sparks anchor=stretch
      + UIObjectPool prefab=streak/sparks
    Advance anchor=stretch
      # The bear is happy about the new stamp.
      Hero anchor=bottom-left pivot=(0.5,0) pos=(188,52) size=(270,300)
        + RigImage look=you clip=cheer hitTarget=false
        + UIAvatarIcon figure=@ own=You
        + AnimSimple playOnEnable=false duration=0.45 animateScale uniformScale=false scaleX="0:1 0.3:1.1 0.65:0.95 1:1" scaleY="0:1 0.3:0.86 0.65:1.08 1:1"
      Prizes anchor=top pivot=(0.5,1) pos=(0,-560) size=(840,130)
        + StackLayout spacing=11 align=Center
        Gold size=(630,130)
          + Image sprite=ui/card hitTarget=false
          Coin anchor=left pos=(34,4) size=(84,84)
            + Image sprite=hud/coin keepAspect hitTarget=false
          Old anchor=left pos=(140,4) size=(150,60)
            + Label style=body fontSize=36 autoSize hitTarget=false
          Arrow anchor=left pivot=(0.5,0.5) pos=(333,4) size=(54,54) angle=-90
            + Image sprite=ui/up keepAspect hitTarget=false
          New anchor=left pos=(380,4) size=(220,80)
            + Label style=heading fontSize=56 autoSize hitTarget=false
        Gems : loot/panel_reward size=(200,130)
          + Image sprite=ui/card hitTarget=false
      Go : ui/button anchor=bottom pivot=(0.5,0) pos=(130,96) size=(440,130)
    Break anchor=stretch
      Patches anchor=top pivot=(0.5,1) pos=(0,-528) size=(820,96)
        + DailyStreakRepairChargesView slots=(@One,@Two) labelText=@Label countText=@Count
        + StackLayout spacing=24 align=Center
        Label size=(280,60)
          + Label style=body fontSize=32 autoSize align=Right hitTarget=false
        One : streak/patch
        Two : streak/patch
        Count size=(280,60)
          + Label style=heading fontSize=34 autoSize align=Left hitTarget=false
      Outlook anchor=top pivot=(0.5,1) pos=(0,-634) size=(820,50)
        + Label style=strong fontSize=32 autoSize hitTarget=false
      Patch : ui/button anchor=bottom pivot=(0.5,0) pos=(0,226) size=(520,130)
        + TermLabel term=Streak/UsePatch label=@Label/Text
      Mend : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,226) size=(520,140)
        + TermLabel term=Button/Repair label=@Text
      Over : ui/button_orange anchor=bottom pivot=(0.5,0) pos=(0,78) size=(520,120)
        + TermLabel term=Button/StartOver label=@Label/Text
