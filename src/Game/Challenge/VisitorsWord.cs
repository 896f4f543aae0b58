using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A bear who visited the room, and what the bear says about it.</summary>
public class VisitorsWord : Component
{
    private const float LikedWell = 0.7f, Liked = 0.45f;

    public RigImage? figure;
    public Label? text;

    /// <summary>
    /// Shows one of the two bears who visited the room, with a comment that fits the rating. The bear and the comment depend on the
    /// challenge's ID, so that they are the same each time.
    /// </summary>
    public void Say(ChallengeHouseResult result, int visitor)
    {
        IReadOnlyList<string> bears = UnitTemplate.GetStaffUnitTemplateIds();
        uint day = StringUtil.StableHash(result.challengeHouseId);
        figure!.Look = Assets.Load<RigLook>(UnitTemplate.GetUnitById(bears[(int)((day + visitor * 5) % bears.Count)])!.look);
        string mood = result.normalizedRating >= LikedWell ? "Loved" : result.normalizedRating >= Liked ? "Liked" : "Polite";
        text!.Text = CommonUtil.LString($"Challenge/{mood}{(day + visitor) % 3 + 1}");
    }
}
