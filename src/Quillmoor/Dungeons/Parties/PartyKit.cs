/*
 * Builds the shared pieces of the party windows: a fitted sheet, position grids, rows of icon
 * places and cards. Larger pieces are put together from smaller ones, as PartyCard and SmallGrid
 * use Grid, and ReservesCard uses RowsOfFive. Most sizes follow from Pitch, an icon plus its gap,
 * so a change there moves the layouts together. The out parameters hand the caller the labels and
 * places to fill in later.
 */
namespace Quillmoor;

/// <summary>Parts that the windows around a run share.</summary>
public static class PartyKit
{
    public const int Inside = HeroKit.Inside, Gap = 8, Margin = 14, ButtonHeight = 62;
    /// <summary>
    /// A side of n icons has only n - 1 gaps between them, so one Gap comes off the n pitches.
    /// </summary>
    public const int GridSize = Pitch * PartyRules.GridSide - Gap;

    /// <summary>Lets five icons stand side by side in a popup.</summary>
    public const float PopUpIconScale = .87f;

    /// <summary>
    /// SideWidth is what the grid and three margins leave of the inner width; a larger icon or gap
    /// narrows the column beside the grid.
    /// </summary>
    private const int Pitch = StandardIconHandler.Size + Gap, SideWidth = Inside - GridSize - Margin * 3;
    private const int NameFont = 24, BuffFont = 22, BuffHeight = 92, PowerFont = 33, PowerHeight = 54, PowerIconSize = 56, FrontFont = 19;
    private const int FrontIconSize = 22, FrontWidth = 150;
    private const float SmallGridScale = .62f;

    /// <summary>A window of the standard width that is as high as its rows need.</summary>
    public static SceneObject Sheet(UiWindow window, Action? close, params ReadOnlySpan<SceneObject> rows)
    {
        // The sheet has to exist before the window, since it is attached to the rows from which
        // the window is built. Its Sign can only be filled in afterwards, from the finished
        // window.
        FittedSheet sheet = new() { Width = Inside };
        return Kit.Window(window, Kit.WindowWidth, Kit.WindowWidth, close, Kit.Group("Rows", rows).With(sheet)).Into(out sheet.Sign);
    }

    /// <summary>Places for an icon on each position, with the front row on top.</summary>
    public static SceneObject Grid(string name, out StandardIconDefaultHolders icons)
    {
        icons = new() { IconType = HandlerType.Hero };
        // Positions are named from 1, row by row from the top left. With three to a side, i = 0
        // lies at (-Pitch, Pitch), i = 4 at the centre and i = 5 at (Pitch, 0). The fixed 1 in
        // both offsets centres the grid for a side of three only.
        for (int i = 0; i < PartyRules.GridSize; i++)
            icons.IconHolders.Add(new($"Position{i + 1}", (i % PartyRules.GridSide - 1) * Pitch, (1 - i / PartyRules.GridSide) * Pitch));
        return Kit.Box(name, GridSize, GridSize, [.. icons.IconHolders]).With(icons);
    }

    public static SceneObject SmallGrid(string name, out StandardIconDefaultHolders icons)
    {
        // Scaling shrinks the inner grid, whose own box keeps its full size, so the outer box
        // takes the reduced size, cut to a whole number.
        const int size = (int)(GridSize * SmallGridScale);
        return Kit.Box(name, size, size, Grid("Positions", out icons).Scaled(SmallGridScale));
    }

    public static SceneObject RowsOfFive(string name, int count, float scale, out List<SceneObject> places)
    {
        const int columns = 5;
        // Division rounded up: 7 places give (7 + 4) / 5 = 2 lines, 5 give 1 and 0 give none.
        int lines = (count + columns - 1) / columns;
        // Offsets are centred on the box: columns 0 to 4 become -2 to 2 pitches, and two lines
        // become 0.5 and -0.5. With 7 places, i = 6 lies at -1 and -0.5 pitches. A last line that
        // is not full begins at the left.
        places = [.. Enumerable.Range(0, count).Select(i =>
            new SceneObject($"Place{i + 1}", (i % columns - (columns - 1) / 2f) * Pitch, ((lines - 1) / 2f - i / columns) * Pitch))];
        return Kit.Box(name, (int)((Pitch * columns - Gap) * scale), (int)((Pitch * lines - Gap) * scale),
            Kit.Group("Icons", [.. places]).Scaled(scale));
    }

    /// <summary>The places of the reserves beside their heading. Add them to the icons of the grid.</summary>
    public static SceneObject ReservesCard(out Label title, out List<SceneObject> places)
    {
        const float scale = .78f;
        // Height for two lines of icons and the gap between them, scaled, plus an unscaled margin
        // above and below. More than ten reserves would need a third line and outgrow the card.
        const int height = (int)((StandardIconHandler.Size * 2 + Gap) * scale) + Margin * 2, titleWidth = 110;
        return Kit.Card("Reserves", Inside, height, Kit.Horizontal("Parts", Margin,
            Kit.Title("Title", 22, width: titleWidth, color: Hue.Heading).Into(out title),
            RowsOfFive("Places", PartyRules.Reserves, scale, out places)));
    }

    /// <summary>The grid of a party; beside it the formation, the party's power and a button.</summary>
    public static SceneObject PartyCard(out StandardIconDefaultHolders icons, out Label name, out Label effects, out Label power, SceneObject button)
    {
        // The left column sets the card's height: the front mark, a gap and the grid, with a
        // margin above and below.
        const int frontHeight = FrontIconSize + Gap;
        return Kit.Card("Party", Inside, GridSize + frontHeight + Margin * 2, Kit.Horizontal("Parts", Margin,
            Kit.Vertical("Positions", Gap, FrontMark(), Grid("Grid", out icons)),
            Kit.Vertical("Facts", Gap * 2,
                Kit.Title("Formation", NameFont, width: SideWidth, color: Hue.Heading).Into(out name),
                Kit.Text("Effects", BuffFont, width: SideWidth, height: BuffHeight, color: Hue.Plum).Into(out effects),
                Kit.Picture("Power", "purse", SideWidth - Margin, PowerHeight).With(
                    Kit.Picture("Icon", "swords", PowerIconSize).Against(Pivot.Left, SideWidth, PowerHeight),
                    Kit.Text("Number", PowerFont, width: SideWidth - PowerIconSize - Margin * 2, outline: 2.5f).At(PowerIconSize / 3f, 0)
                        .Into(out power)),
                Kit.Box("Room", Gap, Gap),
                button)));
    }

    /// <summary>The button for a <see cref="PartyCard"/>.</summary>
    public static SceneObject CardButton(string name, Action clicked) => Kit.Button(name, SideWidth, Tone.Sky, clicked, height: ButtonHeight);

    private static SceneObject FrontMark()
    {
        SceneObject mark = Kit.Box("Front", FrontWidth, FrontIconSize,
            Kit.Picture("Icon", "arrow-up", FrontIconSize),
            Kit.Text("Label", FrontFont, ConstString.UI_Formation_Front, width: FrontWidth, color: Hue.Second).Into(out Label label));
        // The icon is looked up by the name it was given above, so the two names must change
        // together.
        return mark.With(new Caption { Label = label, Icon = mark.FindObject("Icon")!.Get<Sprite>()! });
    }
}
