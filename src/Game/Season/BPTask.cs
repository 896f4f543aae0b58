/*
 * Describes a task of the season pass, with its kind, its numbers and its rewards.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The values are written out, so a new kind can be added without shifting the others.
/// </summary>
public enum BPTaskType
{
    Login = 0, WatchAds = 1, HireGardeners = 2, CollectGold = 3, BuyFurniture = 4, OpenChests = 5, UseInvestor = 6, AdBoost = 7,
    UseNeighbors = 8, GainCropStars = 9,
}

public class BPTask
{
    public BPTaskType taskType;
    public int count;
    public int target;
    public LootChest[]? rewards;
    public bool isRewardClaimed;
    public bool isTrackOffGrid = true;
}
