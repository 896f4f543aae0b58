# A felt panel with paper inside, a ribbon title over its top edge and a round close button on its corner.
#
# Each realm has its own colours: panel_garden, panel_shop, panel_houses, panel_events, panel_prizes. A panel only names its realm:
#     Panel : ui/panel_shop size=(880,0)
# It is as high as its content when that stands in a column; what is hidden then takes no room, and long texts make it grow:
#       + StackLayout vertical align=Top spacing=24 padding=(60,110,60,76) fitHeight
#       Text size=(720,0)
#         + Label style=body wrap
#         + FitText width=false height
# Somebody who says a line: ui/speaker. A scene with bears: ui/stage.
Panel size=(940,1000)
  + CanvasGroup
  + Image sprite=ui/panel
  Paper anchor=stretch margin=(34,34,34,40)
    + LayoutElement ignoreLayout
    + Image sprite=ui/paws mode=Tiled color=#4FA39B18 hitTarget=false
  Ribbon anchor=top pos=(0,64) size=(640,132)
    + LayoutElement ignoreLayout
    + Image sprite=ui/ribbon
    Title anchor=stretch margin=(70,12,70,40)
      + Label style=title autoSize
  Close : ui/close anchor=top-right pos=(8,22)
    + ClosePanelButton
    + LayoutElement ignoreLayout
