Part : gear/card anchor=center size=(250,250)
