using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the styles that the gear belongs to.</summary>
public class UIGearInfoTag : UIGearInfo
{
    public UIObjectPool? tagPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => tagPool?.ReleaseAll();
}

public class UIGearTag : StyleBadge;
