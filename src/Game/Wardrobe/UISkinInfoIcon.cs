using Lantern;

namespace Tolvane.Merrowdale.View;

public class UISkinInfoIcon : UISkinInfo
{
    public RigImage? figure;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>Lets the rules stop their animations. The game is null here, because the base class has cleared it already.</summary>
    public override void OnUnload() => this.Hook().Call(Game, GameView, this);
}

public class UISkinInfoList : UISkinInfo
{
    public List<UISkinInfo?> infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize() => infoList.ForEach(part => part?.Initialize(Game, GameView, TemplateId));

    public override void OnUnload() => infoList.ForEach(static part => part?.Unload());
}
