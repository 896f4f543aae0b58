# A speech bubble at the bottom of the screen with the speaker on its edge. A click anywhere continues.
Speech anchor=stretch
  + CanvasGroup
  + UIWidget displayOnEnable=false
  + UIStorySpeechDialog widget=@ nextButton=@Everywhere anchorIcon=@Bubble/Figure dialogText=@Bubble/Text readyToNextIcon=@Bubble/Ready
    nameText=@Bubble/Name/Text nameVisual=@Bubble/Name textTyper=@Bubble/Text emotionsView=@Bubble/Figure/Mood
  Everywhere anchor=stretch margin=(-2000,-200,-2000,-200)
    + Fill color=#2E123850
    + UIButton pressScale=1
  Bubble anchor=bottom pivot=(0.5,0) pos=(0,150) size=(980,270)
    Figure anchor=(0,1,0,1) pivot=(0.5,0) pos=(190,-34) size=(300,400)
      + UIAnchor prefab=story/figure containerTransform=@Place
      Place anchor=stretch
      Mood : story/moods anchor=top-right pos=(50,-60) size=(130,130)
    Paper anchor=stretch
      + Image sprite=ui/card hitTarget=false
    Text anchor=stretch margin=(54,64,54,40)
      + Label style=body fontSize=42 wrap autoSize align=TopLeft hitTarget=false
      + Typewriter delay=0.028
    Name anchor=top pos=(0,4) size=(340,64)
      + Image sprite=ui/tag hitTarget=false
      Text anchor=stretch margin=(20,4,20,10)
        + Label style=sign fontSize=32 autoSize hitTarget=false
    Ready anchor=bottom-right pivot=(0.5,0.5) pos=(-56,52) size=(52,52) rotation=(0,0,-90)
      + Image sprite=ui/up hitTarget=false
      + CanvasGroup
      + AnimSimple loop duration=1.1 animateCanvasGroupAlpha canvasGroup=@ canvasGroupAlpha="0:1 0.5:0.4 1:1"
