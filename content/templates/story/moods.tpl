# The symbols for a speaker's mood, one shown at a time.
Moods size=(130,130)
  + DialogEmotionsController emotions=(@Cry,@Confused,@Hearts,@Happy,@Flowers,@Question,@Exclamation,@Dots,@Idea,@Angry,@Greed)
  Cry : story/mood
    + DialogEmotionView emotion=Cry fixedFlip
    Sign
      + Image sprite=hud/gem
  Confused : story/mood
    + DialogEmotionView emotion=Confused fixedFlip
    Sign
      Text anchor=stretch
        + Label style=title text="?!" hitTarget=false
  Hearts : story/mood
    + DialogEmotionView emotion=Hearts fixedFlip
    Sign
      + Image sprite=hud/heart
  Happy : story/mood
    + DialogEmotionView emotion=Happy fixedFlip
    Sign
      + Image sprite=hud/star
  Flowers : story/mood
    + DialogEmotionView emotion=Flowers fixedFlip
    Sign
      + Image sprite=items/sunflower
  Question : story/mood
    + DialogEmotionView emotion=Question fixedFlip
    Sign
      Text anchor=stretch
        + Label style=title text="?" hitTarget=false
  Exclamation : story/mood
    + DialogEmotionView emotion=Exclamation fixedFlip
    Sign
      Text anchor=stretch
        + Label style=title text="!" hitTarget=false
  Dots : story/mood
    + DialogEmotionView emotion=Dots fixedFlip
    Sign
      Text anchor=stretch
        + Label style=title text="..." hitTarget=false
  Idea : story/mood
    + DialogEmotionView emotion=Idea fixedFlip
    Sign
      + Image sprite=props/lantern
  Angry : story/mood
    + DialogEmotionView emotion=Angry fixedFlip
    Sign
      + Image sprite=items/chili
  Greed : story/mood
    + DialogEmotionView emotion=Greed fixedFlip
    Sign
      + Image sprite=hud/coin
