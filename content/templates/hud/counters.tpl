# The garden's counters.
Counters anchor=top pivot=(0.5,1) size=(1080,150)
  + ResourceViewList resourceViews=(@Gold,@Gems,@Hearts)
  Gold : hud/counter anchor=top-left pivot=(0,1) pos=(96,-30)
    + ResourceView specType=Gold multView=@Boost
    Number margin=(50,6,64,10)
    Plus inactive
    Boost anchor=right pos=(14,-2) size=(74,74)
      + ResourceMultiplierView panel=@Badge multiplierText=@Badge/Text
      Badge anchor=stretch inactive
        + Image sprite=ui/round@sun hitTarget=false
        Text anchor=stretch margin=(6,6,6,12)
          + Label style=label fontSize=30 autoSize hitTarget=false
  Gems : hud/counter anchor=top-left pivot=(0,1) pos=(396,-30)
    + ResourceView specType=Gems
    Icon
      + Image sprite=hud/gem
  Hearts : hearts/counter anchor=top-left pivot=(0,1) pos=(696,-30)
  # Below the quest and next to the calendar.
  Passing anchor=bottom pivot=(0.5,1) pos=(-50,-124) size=(820,72)
    + StackLayout spacing=70 align=Top
