namespace Tolvane.Merrowdale.Model;

public enum MergeItemStatus { None = 0, LockedVisible = 1, Locked = 2, Bubble = 3 }

public static class MergeItemStatusExtensions
{
    public static bool IsDraggable(this MergeItemStatus status) => status is MergeItemStatus.None or MergeItemStatus.Bubble;

    public static bool IsSelectable(this MergeItemStatus status) => status != MergeItemStatus.Locked;

    public static bool IsMergable(this MergeItemStatus status) => status is MergeItemStatus.None or MergeItemStatus.LockedVisible;
}

/// <summary>An item on the merge board.</summary>
public class MergeItem
{
    public uint uuid;
    public string templateId = "";
    public MergeItemStatus status;
}

/// <summary>A generator, which produces other items while it has charges.</summary>
public class MergeGenItem : MergeItem
{
    public int charges;
    public long cdUntil;
    public string? loots;
    public int lootIndex = -1;
}

/// <summary>An item for sale, in a bubble that bursts after a while.</summary>
public class MergeBubbleItem : MergeItem
{
    public IdleTimer? idleTimer;
}
