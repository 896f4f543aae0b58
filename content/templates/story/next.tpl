# Somebody waits at the door with a story.
NextStory rect
  + Canvas
  + Raycaster
  + UIWidget
  + StartNextStoryDialog unitInfo=@Panel/Who storyTitleText=@Panel/Title inProgressPanel=@Panel/Start startButton=@Panel/Start
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(820,940)
    Ribbon
      Title
        + TermLabel term=Story/Next
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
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
    Start : ui/button anchor=bottom pivot=(0.5,0) pos=(0,64) size=(420,124)
      + TermLabel term=Story/Listen label=@Label/Text
