# The garden of a race: its prizes, and the button that leads there.
Garden rect
  + Canvas
  + Raycaster
  + UIWidget
  + EventGardenPanel timeText=@Panel/Stage/Time/Text levelText=@Panel/Text goals=@Panel/Goals crew=@Panel/Crew crewText=@Panel/Stars stage=@Panel goButton=@Panel/Go:UIButton
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : race/garden_panel
    Stage
      Time anchor=top pivot=(0.5,1) pos=(0,20) size=(230,60)
        + Image sprite=ui/pill hitTarget=false
        Text anchor=stretch margin=(20,4,20,8)
          + Label style=number fontSize=34 autoSize hitTarget=false
    Stars size=(820,80)
      + Label style=body fontSize=32 wrap autoSize hitTarget=false
      + TermLabel term=EventGarden/Crew
    Crew size=(870,218)
      + StackLayout spacing=8 align=Center
      + UIObjectPool prefab=race/hand
    Go : ui/button size=(460,130)
      + TermLabel label=@Label/Text
