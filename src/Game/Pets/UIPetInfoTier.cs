using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIPetInfoTier : UIPetInfo
{
    public Label? tierText;
    public Graphic[] majorColorGraphics = [];

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Lets the rules stop animations. Not used by the shipped logic module. <c>Game</c> is null: the base class clears it before this
    /// call.
    /// </summary>
    public override void OnUnload() => this.Hook().Call(Game, GameView, this);
}

public class UIPetInfoList : UIPetInfo
{
    public List<UIPetInfo?> infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize() => infoList.ForEach(part => part?.Initialize(Game, GameView, Pet));

    public override void OnUnload() => infoList.ForEach(static part => part?.Unload());
}
