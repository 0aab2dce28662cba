/*
 * Builds the dialog's sheet: the fighters' icons, a row of arrows and the icons of everybody who
 * came along. Layout binds them to the fields that Init and the click handlers work on. Icons
 * makes both cards, each from its number of places.
 */
namespace Quillmoor;

public sealed partial class UiWinPopupHeroTagDialog
{
    private const int ArrowSize = 44, ArrowGap = 120;

    [Layout("UI2/Dungeon/WinPopupHeroTagDialog")]
    private static SceneObject Layout()
    {
        UiWinPopupHeroTagDialog win = new();
        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Icons("Fighters", PartyRules.Size, out win.HeroSelector),
            Kit.Box("Direction", PartyKit.Inside, ArrowSize,
                Kit.Horizontal("Arrows", ArrowGap, Arrow(), Arrow(), Arrow()).Taken(out win.Arrows)),
            Icons("Heroes", InfiniteRules.PartySize, out win.HeroHolder)).Into(out win.TitleLabel);
    }

    private static SceneObject Arrow() => Kit.Picture("Arrow", "arrow-up", ArrowSize);

    private static SceneObject Icons(string name, int count, out StandardIconDefaultHolders icons)
    {
        icons = new() { IconType = HandlerType.Hero };
        SceneObject places = PartyKit.RowsOfFive("Places", count, scale: 1, out icons.IconHolders).With(icons);
        // The card follows the height of its rows, so a larger count needs no other change here.
        return Kit.Card(name, PartyKit.Inside, places.Get<Widget>()!.Height + PartyKit.Margin * 2, places);
    }

    [Sample]
    private static void Sample()
    {
        UiWinPopupHeroTagDialog window = Push<UiWinPopupHeroTagDialog>(blur: false);
        List<HeroData> heroes = PartySamples.Heroes();
        // The first heroes are the same objects in both lists, so they show as fighting.
        window.Init(heroes, [.. heroes, .. PartySamples.Heroes()], (_, _) => { });
        window.Show();
    }
}
