/*
 * Three small widgets that each read the template behind TemplateId when they are initialized and
 * show its icon, level or name.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIMergeItemInfoIcon : UIMergeItemInfo
{
    public TolAssetSpriteRenderer? spriteRndr;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => spriteRndr?.Unload();
}

/// <summary>Shows the item's level. The first item of a series has level 1.</summary>
public class UIMergeItemInfoLevel : UIMergeItemInfo
{
    public Label? levelText;

    public override void OnInitialize()
    {
        // An index of 0 gives level 1. Without a series, or with a negative index, the label keeps
        // its text.
        if (GetSeriesTemplate()?.GetItemIndex(TemplateId!) is >= 0 and var index)
            levelText?.Text = new StringParamLoc("Common/LevelNum", index + 1);
    }
}

public class UIMergeItemInfoName : UIMergeItemInfo
{
    public Label? nameText;

    /// <summary>
    /// An unknown template gives an empty text, so no earlier name stays.
    /// </summary>
    public override void OnInitialize() => nameText?.Text = GetItemTemplate()?.name ?? "";
}
