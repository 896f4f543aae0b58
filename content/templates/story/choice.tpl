# A question from a story, with two answers.
Choice rect
  + Canvas
  + Raycaster
  + UIWidget
  + StoryChoiceOverlay title=@Panel/Ribbon/Title question=@Panel/Question textTyper=@Panel/Question iconAnchor=@Panel/Figure optionA=@Panel/A optionB=@Panel/B
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(880,900)
    Close inactive
    Figure anchor=top pivot=(0.5,1) pos=(0,-130) size=(300,330)
      + UIAnchor prefab=story/figure
    Question anchor=stretch margin=(90,470,90,200)
      + Label style=body fontSize=38 wrap hitTarget=false
      + Typewriter delay=0.028
    A : ui/cost_button anchor=bottom pivot=(1,0) pos=(-18,64) size=(350,132)
    B : ui/cost_button_orange anchor=bottom pivot=(0,0) pos=(18,64) size=(350,132)
