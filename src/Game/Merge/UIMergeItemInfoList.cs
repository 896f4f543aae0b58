/*
 * Treats several info widgets as one: it hands its own game, view and TemplateId to each entry and
 * unloads them together. Null entries are skipped.
 */
namespace Tolvane.Merrowdale.View;

public class UIMergeItemInfoList : UIMergeItemInfo
{
    public UIMergeItemInfo?[] infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        foreach (UIMergeItemInfo? info in infoList)
            info?.Initialize(Game, GameView, TemplateId);
    }

    public override void OnUnload()
    {
        foreach (UIMergeItemInfo? info in infoList)
            info?.Unload();
    }
}
