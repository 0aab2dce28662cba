/*
 * Builds the option lists by which a window sorts and filters. SortChoices and FilterChoices turn
 * enum keys into items, Option draws an item's row, and OptionGrid gives the rows their places. An
 * item gets its handler and pictures while its row is built, so the controller added to the
 * finished grid holds filled items. Both callers take the cell width from Share, and OptionGrid
 * repeats that sum with the same arguments, so the two must stay alike.
 */
namespace Quillmoor;

public static partial class Kit
{
    private const int OptionHeight = 50, OptionGap = 4, OptionMark = 32, OptionFont = 22, OptionInset = 6;
    private const int OptionStarsWidth = 108, OptionStarsHeight = 24;

    /// <summary>A <see cref="WinSortController"/> with these sort keys, row by row.</summary>
    public static SceneObject SortChoices(string name, int width, int columns, params Enum[] keys)
    {
        // The items come before their rows and in the order of the keys, because Zip pairs them by
        // position.
        WinSortController group = new() { SortItems = [.. keys.Select(WinSortItem.For)] };
        int cell = Share(width, columns, OptionGap);
        return OptionGrid(name, width, columns, [.. group.SortItems.Zip(keys, Key)]).With(group);

        SceneObject Key(WinSortItem item, Enum key)
        {
            SceneObject mark = Picture("Mark", "round-leaf", OptionMark).With(Picture("Dot", "tick", OptionMark / 2)).Taken(out item.RoundIcon);
            SceneObject ring = Picture("Ring", "round-wood", OptionMark - OptionInset, color: Hue.Butter).With(mark);
            return Option($"{key}", cell, item.OnRoundButtonClicked, ring).Into(out item.ItemName).With(item);
        }
    }

    /// <summary>A <see cref="WinFilterController"/> with these filter entries, row by row. Null leaves a place free.</summary>
    public static SceneObject FilterChoices(string name, int width, int columns, params Enum?[] entries)
    {
        WinFilterController group = new();
        int cell = Share(width, columns, OptionGap);
        // The collection expression runs Entry at once, which fills FilterItems before the grid is
        // made. A null entry gets an empty group that holds its cell but adds no item, so an
        // item's index can differ from its cell's.
        return OptionGrid(name, width, columns, [.. entries.Select(entry => entry is null ? Group("Free") : Entry(entry))]).With(group);

        SceneObject Entry(Enum entry)
        {
            WinFilterItem item = WinFilterItem.For(entry);
            group.FilterItems.Add(item);
            SceneObject box = Picture("Box", "slot-empty", OptionMark)
                .With(Picture("Mark", "tick", OptionMark, color: Hue.Leaf).Taken(out item.CheckIcon));
            SceneObject made = Option($"{entry}", cell, item.OnCheckButtonClicked, box).Into(out item.ItemName).With(item);
            // (32 + 6) / 2 = 19 is the middle of the label's room, which runs from 44 after the
            // left edge to 6 before the right one.
            return GradePicture(entry) is { } grade ? made.With(grade.At((OptionMark + OptionInset) / 2f, 0).Into(out item.GradeSprite)) : made;
        }
    }

    private static SceneObject? GradePicture(Enum entry)
    {
        return entry switch
        {
            HeroFilteringType hero when hero.IsGrade() => Stars(hero.ToRarity(), hero.Covers(HeroGrade.Grade6)),
            EquipFilteringType equip when equip.IsGrade() => Stars(equip.ToRarity(), equip.Covers(Rarity.Grade6)),
            EquipFilteringType equip when equip.IsInnerGrade() =>
                Picture("Grade", EquipmentInnerGradeSpriteNameProcedure.GetInnerGradeSpriteName(equip.ToInnerGrade()), OptionMark),
            _ => null,
        };

        static SceneObject Stars(Rarity rarity, bool orMore) =>
            Picture("Grade", RarityIconNameProcedure.RaritySpriteName(rarity), OptionStarsWidth, OptionStarsHeight)
                .With(Text("Or more", OptionFont + 2, orMore ? "+" : "").At(OptionStarsWidth / 2f - 8, 1));
    }

    private static SceneObject Option(string name, int width, Action tapped, SceneObject mark)
    {
        const int markRoom = OptionMark + OptionInset * 2;
        // At a width of 298 the label starts at 44 - 149 = -105 and is 248 wide, which leaves 6 on
        // the right; the middle of the mark is at -127.
        return Picture(name, "row-even", width, OptionHeight).With(new Button { Clicked = tapped }).With(
            Text("Label", OptionFont, width: width - markRoom - OptionInset, height: OptionHeight, pivot: Pivot.Left).At(markRoom - width / 2f, 0),
            mark.At((markRoom - width) / 2f, 0));
    }

    private static SceneObject OptionGrid(string name, int width, int columns, SceneObject[] options)
    {
        const int pitchY = OptionHeight + OptionGap;
        // Rounded up: 5 options in 2 columns need 3 rows, with their middles at 54, 0 and -54.
        // Columns must not be 0.
        int rows = (options.Length + columns - 1) / columns, pitchX = Share(width, columns, OptionGap) + OptionGap;
        for (int i = 0; i < options.Length; i++)
            options[i].At((i % columns - (columns - 1) / 2f) * pitchX, ((rows - 1) / 2f - i / columns) * pitchY);
        return Box(name, width, rows * pitchY - OptionGap, options);
    }
}
