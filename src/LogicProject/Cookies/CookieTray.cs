/*
 * Turns a CookieCrackerMap into views without changing the map: CookieBoard.Strike does that first
 * and returns a Dig, from which Show animates the differences. Lay must run before Show, because
 * it fills GridViews by cell and TreasureViews by sweet id, where Show and Reveal look them up.
 * ShowList and ShowForks redraw the row of sweets and the fork count from the current numbers, so
 * CookieGame also calls them after a purchase.
 */
using System.Numerics;
using Lantern;
using Tolvane.Audio;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Events;

/// <summary>Draws the tray of cookies, and animates what each strike with a fork does.</summary>
internal static class CookieTray
{
    /// <summary>
    /// RowHeight is about half the square root of 3, the distance between rows of hexagons whose
    /// centres lie 1 apart within a row.
    /// </summary>
    private const float RowHeight = 0.866f, EffectSec = 1.2f;

    internal static void Lay(CookieCrackerMapView view, CookieCrackerMap map)
    {
        view.GridViews = new CookieCrackerGridView[map.Width, map.Height];
        GameObject hole = Templates.Load("cookies/hole")!, treasure = Templates.Load("cookies/treasure")!,
            cookie = view.gridViewPrefab.GetPrefab()!;
        foreach (CookieCrackerGrid cell in map.grids.SelectMany(static row => row))
        {
            GameObject.Instantiate(hole, view.origin).Transform.LocalPosition = PlaceOf(view, cell.pos);
            // On a saved tray, a broken cookie leaves just its hole, and its slot in GridViews
            // stays null.
            if (cell.hp <= 0)
                continue;
            CookieCrackerGridView shown = GameObject.Instantiate(cookie, view.gridParent).GetComponent<CookieCrackerGridView>()!;
            shown.Transform.LocalPosition = PlaceOf(view, cell.pos);
            (shown.MapView, shown.Pos) = (view, cell.pos);
            shown.onButtonClick = () => view.viewDigRequested?.Invoke(shown.Pos);
            shown.cookieRndr!.SetAndUpdateSprite(
                new TolAssetSprite((cell.maxHp > 2 ? "cookies/iced" : "cookies/plain")
                    + (string.IsNullOrEmpty(cell.tileSetId) ? "" : "@" + cell.tileSetId)));
            // Turns the cracks in steps of 60 degrees, one for each corner: a tileSetIndex of 2
            // gives 120.
            shown.crackRndr!.Transform.LocalAngle = 360f / CookieBoard.WaysToBreak * cell.tileSetIndex;
            ShowCracks(shown, cell);
            view.GridViews[cell.pos.X, cell.pos.Y] = shown;
        }
        foreach (CookieCrackerTreasure sweet in map.hiddenTreasures.Concat(map.foundTreasures))
            view.TreasureViews[sweet.treasureUUID] = LaySweet(view, treasure, sweet);
        // Sweets found before the tray was reopened count as shown; without this, ShowList could
        // punch them as new.
        view.treasureListView!.LastRevealedIndex = map.foundTreasures.Count - 1;
        ShowList(view.treasureListView, map.foundTreasures, map.hiddenTreasures, map.finalTokenMul);
        // LaySweet starts with the glow at 0, so earlier finds get here the glow that Reveal would
        // have left them with.
        foreach (CookieCrackerTreasure sweet in map.foundTreasures)
            view.TreasureViews[sweet.treasureUUID].glowCanvasGroup!.Alpha = 1;
        ShowForks(view, map);
    }

    internal static void Show(CookieCrackerMapView view, CookieCrackerMap map, Dig dig)
    {
        Burst(dig.IsGolden ? view.vfxSuperForkPool : view.vfxCookieTapPool, view, dig.Pos);
        foreach (CookieCrackerGrid cell in dig.Cracked)
            if (view.GridViews![cell.pos.X, cell.pos.Y] is { } cracked)
            {
                ShowCracks(cracked, cell);
                cracked.anim?.SetTrigger("Crack");
            }
        foreach (CookieCrackerGrid cell in dig.Broken)
        {
            // This only starts the animation. Its "Broken" event hides the cookie through
            // CookieCrackerGridViewExt.OnAnimEvent.
            view.GridViews![cell.pos.X, cell.pos.Y]?.anim?.SetTrigger("Break");
            Burst(cell.pos == dig.Pos ? view.vfxCookieBreakPool : view.vfxCookieBreakSidePool, view, cell.pos);
        }
        foreach (CookieCrackerTreasure sweet in dig.Found)
            Reveal(view, sweet);
        if (dig.Found.Count > 0)
            ShowList(view.treasureListView!, map.foundTreasures, map.hiddenTreasures, map.finalTokenMul);
        // One strike can uncover both kinds of fork, but only one message is shown, and the golden
        // fork goes first.
        if (dig.HasFoundGolden)
            Panel.Say("Cookie/GoldenFork");
        else if (dig.ForksFound > 0)
            Panel.Say("Cookie/ForkFound", dig.ForksFound);
        ShowForks(view, map);
    }

    internal static void ShowForks(CookieCrackerMapView view, CookieCrackerMap map)
    {
        view.digCountText!.Text = map.numDigsLeft.ToString();
        // The icon stands for the next strike: CookieBoard.Strike uses up a golden fork before a
        // plain one.
        view.normalDigIcon?.GetComponent<Image>()?.Sprite = Assets.Load<Sprite>(map.superForkUseCount > 0
            ? "cookies/golden_fork"
            : "cookies/fork");
        view.digCountAnim?.Play();
    }

    /// <summary>Shows all sweets in a row: found ones in colour with their value, the others as shadows.</summary>
    internal static void ShowList(CookieCrackerCollectedTreasureListView list, List<CookieCrackerTreasure> found,
        List<CookieCrackerTreasure> hidden, float tokenMul)
    {
        // Sorting by id keeps each sweet at its place in the row when it moves from hidden to
        // found.
        CookieCrackerTreasure[] all = [.. found.Concat(hidden).OrderBy(static t => t.treasureUUID)];
        list.CollectedTreasureViews = [
            .. list.collectedTreasureViewPool!.GetAndReleaseRemaining<CookieCrackerCollectedTreasureView>(all.Length)];
        for (int i = 0; i < all.Length; i++)
        {
            CookieCrackerCollectedTreasureView view = list.CollectedTreasureViews[i];
            bool isFound = found.Contains(all[i]);
            view.candyRndr!.SetAndUpdateSprite(new TolAssetSprite(Sweet.Of(all[i]).Picture));
            view.candyRndr.GetComponent<TolAssetRenderer>()!.Enabled = !isFound;
            // Math.Round takes halves to the even number: a value of 3 at a factor of 1.5 is 4.5
            // and shows as +4, while 5 gives 7.5 and shows as +8.
            view.valueText!.Text = isFound ? "+" + Math.Round(all[i].value * tokenMul) : "";
            // New finds are added at the end of the list. If two were shown before,
            // LastRevealedIndex is 1, and a third at index 2 is punched. A hidden sweet has index
            // -1, which isn't above even the lowest value, -1 for no finds.
            if (found.IndexOf(all[i]) > list.LastRevealedIndex)
                Tween.Punch(view.candyRndr.Transform, 0.3f, 0.5f);
        }
        list.LastRevealedIndex = found.Count - 1;
    }

    private static CookieCrackerTreasureView LaySweet(CookieCrackerMapView view, GameObject template, CookieCrackerTreasure sweet)
    {
        CookieCrackerTreasureView shown = GameObject.Instantiate(template, view.treasureParent).GetComponent<CookieCrackerTreasureView>()!;
        Vector3 middle = Vector3.Zero;
        // Adds up to the average of the cells' places, so the picture sits in the middle of the
        // sweet.
        foreach (Vector2Int cell in sweet.pos)
            middle += PlaceOf(view, cell) / sweet.pos.Length;
        shown.Transform.LocalPosition = middle;
        (shown.TreasureUUID, shown.Pos) = (sweet.treasureUUID, sweet.pos[0]);
        // A rot of 0, 1 or 2 gives 0, -60 or -120 degrees, matching the directions right, lower
        // right and lower left in CookieBoard. Sweets of one or three cells have a rot of 0.
        shown.treasureTrans!.LocalAngle = -60 * sweet.rot;
        shown.candyRndr!.SetAndUpdateSprite(new TolAssetSprite(Sweet.Of(sweet).Picture));
        shown.candyRndr.GetComponent<Image>()!.SetNativeSize();
        shown.glowCanvasGroup!.Alpha = shown.raysCanvasGroup!.Alpha = 0;
        return shown;
    }

    private static void Reveal(CookieCrackerMapView view, CookieCrackerTreasure sweet)
    {
        CookieCrackerTreasureView shown = view.TreasureViews[sweet.treasureUUID];
        shown.Transform.SetAsLastSibling();
        Tween.Fade(shown.glowCanvasGroup!, 1, 0.3f);
        CanvasGroup rays = shown.raysCanvasGroup!;
        // The rays flash and fade again, while the glow stays at 1 as the lasting sign of a find.
        Tween.Fade(rays, 1, 0.25f, done: () => Tween.Fade(rays, 0, 0.9f));
        Tween.Punch(shown.treasureTrans!, 0.25f, 0.6f);
        AudioTrigger.PlaySound("sparkle");
        if (view.treasureListView!.revealVfxPool?.Get() is { } stars)
            stars.Transform.Position = shown.Transform.Position;
    }

    private static void ShowCracks(CookieCrackerGridView shown, CookieCrackerGrid cell)
    {
        // A plain cookie with 1 of 2 hit points has a damage of 0.5 and a threshold of 0.25; an
        // iced one with 2 of 3 has about 0.33 and 0.42. The cast is needed, as whole-number
        // division would give 0 for both.
        float damage = 1 - (float)cell.hp / cell.maxHp;
        shown.crackRndr!.GameObject.SetActive(damage > 0);
        // The more damage, the lower the mask's threshold, so that more of the cracks becomes visible.
        shown.crackSoftMask!.cutOff = 0.75f - damage;
    }

    private static void Burst(UIObjectPool? pool, CookieCrackerMapView view, Vector2Int pos)
    {
        if (pool?.Get() is not { } effect)
            return;
        effect.Transform.SetParent(view.frontParent, keepWorldPosition: false);
        // Set after the new parent, because a local position is measured from it.
        effect.Transform.LocalPosition = PlaceOf(view, pos);
        view.CallLater(() => pool.Release(effect), EffectSec);
    }

    /// <summary>
    /// Odd rows are shifted right by half a cell, and rows count downwards, hence the minus. With a
    /// gridSize of 100, cell (2, 3) lies at x = 250 and y = -259.8.
    /// </summary>
    private static Vector3 PlaceOf(CookieCrackerMapView view, Vector2Int pos) =>
        new((pos.X + (pos.Y % 2 == 0 ? 0 : 0.5f)) * view.gridSize, -pos.Y * RowHeight * view.gridSize, 0);
}
