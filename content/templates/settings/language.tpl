Language size=(350,116)
  + UILanguageSelectCell button=@Button buttonBg=@Button font=@Button/Label/Text selectedSprite=ui/btn_orange notSelectedSprite=ui/btn_green
  Button : ui/button anchor=stretch
    Label
      Text
        + TolAssetFontTextTMPro
