/*
 * Keeps the number of toggles that are on within a limit by listening to each registered toggle. A
 * change made elsewhere reaches ToggleData.OnValueChanged, which passes it to InternalToggle; that
 * applies the rules to onToggles and writes the result back through SetByGroup. Writing back
 * raises the toggle's event again, so IsOwnChange and prevIsOn keep the group from handling its
 * own change as a new one. SetByGroup needs a toggle that is still registered.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Limits the number of toggles that are on at a time. If there are too many, turns off the one that has been on longest, or the new one if
/// <see cref="turnOffFirstWhenMax"/> is false.
/// </summary>
public class UIToggleGroup : Component
{
    /// <summary>
    /// Must be at least 1 while turnOffFirstWhenMax is true, because InternalToggle then takes
    /// onToggles[0] to make room.
    /// </summary>
    public int maxTogglesOn = 1;
    public bool allowSwitchOff;
    public bool turnOffFirstWhenMax = true;

    public Action<UIToggle, bool>? onToggleValueChanged;
    /// <summary>
    /// Raised only for changes that come from outside the group. A toggle turned off to make room
    /// is reported by onToggleValueChanged alone.
    /// </summary>
    public Action<UIToggle>? onToggleOn, onToggleOff;

    /// <summary>The toggles that are on, in the order in which they were turned on.</summary>
    private readonly List<UIToggle> onToggles = [];

    private readonly List<ToggleData> toggleList = [];
    private bool prevAllowSwitchOff;

    public IEnumerable<UIToggle> GetAllToggles() => toggleList.Select(d => d.Toggle);

    /// <summary>
    /// Returns the live list, not a copy, so changing toggles while looping over it breaks the
    /// loop.
    /// </summary>
    public IReadOnlyList<UIToggle> GetAllOnToggles() => onToggles;

    public UIToggle? GetFirstOnToggle() => onToggles.FirstOrDefault();

    public bool AnyTogglesOn() => onToggles.Count > 0;

    public int GetOnToggleCount() => onToggles.Count;

    public void SetAllTogglesOff()
    {
        if (!allowSwitchOff)
            throw new InvalidOperationException("allowSwitchOff is not true, cannot turn off all toggles");
        // Turning a toggle off removes it from onToggles, so the loop needs a copy.
        foreach (UIToggle toggle in onToggles.ToArray())
            toggle.isOn = false;
    }

    public void RegisterToggle(UIToggle toggle)
    {
        if (Find(toggle) == null)
            toggleList.Add(new ToggleData(toggle, this));
        InternalToggle(toggle, toggle.isOn);
    }

    public void UnregisterToggle(UIToggle toggle)
    {
        if (Find(toggle) == null)
            return;
        // Applies the group's rules while the toggle is still registered. If allowSwitchOff is
        // false, the last toggle that is on therefore keeps its value, but still leaves the group.
        if (toggle.isOn && onToggles.Contains(toggle))
            InternalToggle(toggle, false);
        OnToggleDestroy(toggle);
    }

    public void UnregisterAllToggles()
    {
        foreach (ToggleData data in toggleList.ToArray())
            UnregisterToggle(data.Toggle);
    }

    /// <summary>Removes a toggle without changing its value.</summary>
    public void OnToggleDestroy(UIToggle toggle)
    {
        if (Find(toggle) is not { } data)
            return;
        onToggles.Remove(toggle);
        toggleList.Remove(data);
        data.Destroy();
    }

    public void NotifyToggleChanged(UIToggle toggle)
    {
        if (toggle == null || Find(toggle) == null)
            throw new ArgumentException($"UIToggle {toggle?.Name} is not part of UIToggleGroup {Name}");
        InternalToggle(toggle, toggle.isOn);
    }

    protected override void FirstFrame() => prevAllowSwitchOff = allowSwitchOff;

    protected override void LateFrame()
    {
        // Acts only when allowSwitchOff is seen to go from true to false. A group that loses its
        // last active toggle through OnToggleDestroy isn't filled here.
        if (prevAllowSwitchOff && !allowSwitchOff && onToggles.Count == 0 && toggleList.Count > 0)
            toggleList[0].Toggle.isOn = true;
        prevAllowSwitchOff = allowSwitchOff;
    }

    private ToggleData? Find(UIToggle toggle) => toggleList.Find(d => d.Toggle == toggle);

    private void InternalToggle(UIToggle toggle, bool value)
    {
        bool isListed = onToggles.Contains(toggle);
        if (value && !isListed)
        {
            if (onToggles.Count >= maxTogglesOn)
            {
                if (!turnOffFirstWhenMax)
                {
                    SetByGroup(toggle, false);
                    return;
                }
                // With a limit of 1 and A on, turning on B sets A to off, and onToggles goes from
                // [A] to [B]. The rule that keeps the last toggle on isn't applied to A.
                UIToggle oldest = onToggles[0];
                SetByGroup(oldest, false);
                onToggles.Remove(oldest);
            }
            onToggles.Add(toggle);
        }
        else if (!value && isListed)
        {
            // If only one toggle is on, it can't be turned off, unless the group allows all toggles to be off.
            value = !allowSwitchOff && onToggles.Count == 1;
            if (!value)
                onToggles.Remove(toggle);
        }
        SetByGroup(toggle, value);
    }

    private void SetByGroup(UIToggle toggle, bool value)
    {
        ToggleData data = Find(toggle)!;
        data.IsOwnChange = true;
        toggle.isOn = value;
        data.IsOwnChange = false;
    }

    /// <summary>Observes one toggle, and distinguishes changes made by the group from changes made by the player.</summary>
    private sealed class ToggleData
    {
        private readonly UIToggleGroup group;
        /// <summary>
        /// Last value seen. UIToggle raises onValueChanged even when the same value is set again,
        /// and such repeats are dropped.
        /// </summary>
        private bool prevIsOn;

        internal ToggleData(UIToggle toggle, UIToggleGroup group)
        {
            (Toggle, this.group, prevIsOn) = (toggle, group, toggle.isOn);
            toggle.onValueChanged.AddListener(OnValueChanged);
        }

        internal UIToggle Toggle { get; }

        internal bool IsOwnChange { get; set; }

        internal void Destroy() => Toggle.onValueChanged.RemoveListener(OnValueChanged);

        private void OnValueChanged(bool value)
        {
            if (value == prevIsOn)
                return;
            prevIsOn = value;
            if (IsOwnChange)
            {
                group.onToggleValueChanged?.Invoke(Toggle, value);
                return;
            }
            IsOwnChange = true;
            group.InternalToggle(Toggle, Toggle.isOn);
            // Reads isOn again because InternalToggle may have reversed the change, as when the
            // only active toggle is turned off.
            group.onToggleValueChanged?.Invoke(Toggle, Toggle.isOn);
            (Toggle.isOn ? group.onToggleOn : group.onToggleOff)?.Invoke(Toggle);
            IsOwnChange = false;
        }
    }
}
