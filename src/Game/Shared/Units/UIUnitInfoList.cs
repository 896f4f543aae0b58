/*
 * Passes its own character on to a set of child widgets, so one Initialize or Unload call on the
 * list reaches them all.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Shows several aspects of the same character.</summary>
public class UIUnitInfoList : UIUnitInfo
{
    public UIUnitInfo?[] infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        foreach (UIUnitInfo? info in infoList)
        {
            // The avatar is passed on when there is one, because the ID overload would leave the
            // children without it.
            if (Avatar != null)
                info?.Initialize(Game!, GameView, Avatar);
            else
                info?.Initialize(Game!, GameView, TemplateId);
        }
    }

    public override void OnUnload()
    {
        foreach (UIUnitInfo? info in infoList)
            info?.Unload();
    }
}
