using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One of the two rooms between which the player chooses in a vote. After the vote, the room's rating is shown, too.</summary>
public class UIChallengeVoteHouseWidget : Component, IUnloadable
{
    public UIButton? button;

    /// <summary>Called when the player taps the room.</summary>
    public Action? onClick;

    public UIHouseRender? houseRndr;
    public UIChallengeInfoRating? rating;

    public ChallengeHouseVoteOption? VoteOption { get; private set; }

    public int OptionIndex { get; private set; }

    public bool IsPlayingAnim { get; set; }

    public void OnButtonClick() => onClick?.Invoke();

    public void Initialize(HouseGame game, HouseGameView gameView, ChallengeHouseVoteOption voteOption, int optionIndex)
    {
        (VoteOption, OptionIndex) = (voteOption, optionIndex);
        this.Hook().Call(game, gameView, this, voteOption, optionIndex);
    }

    public void Unload()
    {
        houseRndr?.Unload();
        rating?.Unload();
        VoteOption = null;
    }
}
