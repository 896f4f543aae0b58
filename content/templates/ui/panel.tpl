# A felt panel with paper inside, a ribbon title over its top edge and a round close button on its corner.
Panel size=(940,1000)
  + CanvasGroup
  + Image sprite=ui/panel
  Ribbon anchor=top pos=(0,64) size=(640,132)
    + Image sprite=ui/ribbon hitTarget=false
    Title anchor=stretch margin=(70,12,70,40)
      + Label style=title autoSize
  Close : ui/close anchor=top-right pos=(8,22)
