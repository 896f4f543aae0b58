# A guest with a story waits at the door.
NextStory rect
  + Canvas
  + Raycaster
  + UIWidget
  + StartNextStoryDialog unitInfo=@Panel/Who storyTitleText=@Panel/Title requirementText=@Panel/Needs/Text completedIcon=@Panel/Needs/Done inProgressPanel=@Panel/Start startButton=@Panel/Start
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(820,1030)
    Ribbon
      Title
        + TermLabel term=Story/Next
    Title anchor=top pivot=(0.5,1) pos=(0,-136) size=(680,70)
      + Label style=heading autoSize hitTarget=false
    Who anchor=top pivot=(0.5,1) pos=(0,-216) size=(680,500)
      + UIUnitInfoList infoList=(@Figure,@Name)
      Light anchor=top pivot=(0.5,1) size=(420,430)
        + Image sprite=ui/card hitTarget=false
      Figure anchor=top pivot=(0.5,1) pos=(0,-24) size=(340,380)
        + UIUnitInfoIcon figure=@
        + RigImage hitTarget=false
      Name anchor=bottom pivot=(0.5,0) size=(680,54)
        + UIUnitInfoName nameText=@
        + Label style=strong fontSize=36 autoSize hitTarget=false
    # The crops that the guest wants to see.
    Needs anchor=bottom pivot=(0.5,0) pos=(0,206) size=(680,76)
      + Image sprite=ui/card hitTarget=false
      Text anchor=stretch margin=(24,8,86,12)
        + Label style=body fontSize=31 autoSize hitTarget=false
      Done anchor=right pos=(-16,2) size=(54,54)
        + Image sprite=ui/round@moss hitTarget=false
        Check anchor=center pos=(0,2) size=(36,36)
          + Image sprite=ui/tick keepAspect hitTarget=false
    Start : ui/button anchor=bottom pivot=(0.5,0) pos=(0,64) size=(420,124)
      + TermLabel term=Story/Listen label=@Label/Text
