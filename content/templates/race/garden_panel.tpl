# The head of panels about a race's garden: its picture, a text and the prizes.
Panel : ui/panel_events size=(960,0)
  + EventGardenStage house=@Stage/Prop:Image ground=@Stage/Back/Ground:Image waves=@Stage/Prop:AnimSimple title=@Ribbon/Title
  + StackLayout vertical align=Top spacing=16 padding=(40,98,40,70) fitHeight
  Ribbon
    Title
      + TermLabel term=Garden/RacePirate
  # The galley or the greenhouse, with its gardeners.
  Stage : ui/stage size=(880,330)
    Back
      Hills anchor=(0,0.2,1,0.6)
      Ground anchor=(0,0,1,0.42)
        + Image sprite=ui/stage_ground@water
    Prop anchor=(0.26,0.06,0.74,0.99)
      + Image sprite=hud/galley
      + AnimSimple loop duration=3.2 animateLocalPos useAnchorPos localPosY="0:0 0.5:10 1:0"
    One
      + RigImage look=barley clip=cheer
    Five
      + RigImage look=marjo clip=cheer
  Text size=(820,100)
    + Label style=body fontSize=36 wrap autoSize hitTarget=false
  Goals size=(860,270)
    + StackLayout spacing=14 align=Center
    + UIObjectPool prefab=race/goal
