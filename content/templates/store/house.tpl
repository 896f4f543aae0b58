# The store in the houses mode: honey above, the furniture catalogue below.
House anchor=stretch
  + StoreTabSubWidgetHouse displayOnEnable=false resourceView=@Honey voucherCellPool=@Parcels decorTabWidget=@Catalogue
  Title anchor=top-left pivot=(0,1) pos=(14,-8) size=(560,56)
    + Label style=heading fontSize=38 autoSize align=Left hitTarget=false
    + TermLabel term=Shop/Honey
  Honey : hud/counter anchor=top-right pivot=(1,1) pos=(-8,-2)
    + ResourceView specType=Honey
    Icon
      + Image sprite=hud/honey
    Plus inactive
  Parcels anchor=stretch-top pivot=(0.5,1) margin=(0,80,0,-244)
    + UIObjectPool prefab=store/parcel
    + StackLayout spacing=12 align=Center
  Catalogue anchor=stretch margin=(0,256,0,0)
    + UITabWidget m_startIndex=0 widgets=[{toggle=@Tabs/Wall widget=@Pages/Wall}, {toggle=@Tabs/Floor widget=@Pages/Floor}, {toggle=@Tabs/Stand widget=@Pages/Stand}, {toggle=@Tabs/Hang widget=@Pages/Hang}, {toggle=@Tabs/Small widget=@Pages/Small}]
    Tabs anchor=stretch-top pivot=(0.5,1) size=(0,80)
      + StackLayout spacing=10 align=Center
      Wall : store/slot_tab
        Text
          + TermLabel term=Shop/Wall
      Floor : store/slot_tab
        Text
          + TermLabel term=Shop/Floor
      Stand : store/slot_tab
        Text
          + TermLabel term=Shop/Stand
      Hang : store/slot_tab
        Text
          + TermLabel term=Shop/Hang
      Small : store/slot_tab
        Text
          + TermLabel term=Shop/Small
    Pages anchor=stretch margin=(0,94,0,0)
      Wall : store/decor_list
      Floor : store/decor_list
      Stand : store/decor_list
      Hang : store/decor_list
      Small : store/decor_list
