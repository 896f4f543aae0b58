/*
 * Passes one gear subject on to a list of widgets, so that they show the same piece or kind; null
 * entries are skipped when initializing and when unloading.
 */
namespace Tolvane.Merrowdale.View;

public class UIGearInfoList : UIGearInfo
{
    public UIGearInfo?[] infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        foreach (UIGearInfo? part in infoList)
            PassTo(part);
    }

    public override void OnUnload()
    {
        foreach (UIGearInfo? part in infoList)
            part?.Unload();
    }
}
