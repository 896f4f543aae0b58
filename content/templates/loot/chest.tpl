# A gift box that opens on the screen.
Chest size=(460,460)
  + Animator controller=gift_box
  + AudioTrigger
  + UIChestOpeningPageLootbox anim=@ remainTextPanel=@Remain remainCountText=@Remain/Text
  Body anchor=stretch pivot=(0.5,0.08)
    Closed anchor=stretch
      + Image sprite=chest/closed keepAspect hitTarget=false
    Opened anchor=stretch inactive
      + Image sprite=chest/open keepAspect hitTarget=false
  Remain anchor=bottom-right pos=(40,50) size=(110,110) inactive
    + Image sprite=ui/badge hitTarget=false
    Text anchor=stretch margin=(12,8,12,16)
      + Label style=label autoSize hitTarget=false
