# A field of the scale under the soap bubbles, with the number of tokens that it is worth.
Patch anchor=stretch-left pivot=(0,0.5) size=(100,0)
  + FestivalBubblePatch ground=@Ground worth=@Worth
  Ground anchor=stretch margin=(3,0,3,0)
    + Image sprite=festival/patch hitTarget=false
  Worth anchor=stretch margin=(4,6,4,10)
    + Label style=number fontSize=36 autoSize hitTarget=false
