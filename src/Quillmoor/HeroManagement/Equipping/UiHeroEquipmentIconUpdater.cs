/*
 * Shows a row of three of a hero's slots, either equipment, runes or relics. The type of the row
 * gives its offset into the hero's equipment list and into the shared table of slot types. Build
 * makes the icons, UpdateFrom fills them, and the other methods mark or clear them.
 */
namespace Quillmoor;

/// <summary>
/// The order matters: the numeric value times three is the first slot of the row. Equipment covers
/// slots 0 to 2, Rune 3 to 5 and Relic 6 to 8.
/// </summary>
public enum UiHeroEquipmentIconUpdaterType
{
    Equipment,
    Rune,
    Relic,
}

/// <summary>A hero's three slots of one kind.</summary>
public sealed class UiHeroEquipmentIconUpdater : SceneComponent
{
    private const int SlotsInRow = 3, Gap = 10;
    /// <summary>
    /// The cast comes before the division, which would otherwise drop the fraction.
    /// </summary>
    private const float IconScale = (float)SkillIconHandler.Size / StandardIconHandler.Size;

    public UiHeroEquipmentIconUpdaterType UpdaterType;
    public List<UiHeroEquipmentIcon> Equipments = [];

    private int Offset => (int)UpdaterType * SlotsInRow;

    public static SceneObject Build(UiHeroEquipmentIconUpdaterType type)
    {
        // The type is set at once, because SlotTypeOf reads it through Offset while the places are
        // named in the loop.
        UiHeroEquipmentIconUpdater row = new() { UpdaterType = type };
        SceneObject[] places = new SceneObject[SlotsInRow];
        for (int i = 0; i < SlotsInRow; i++)
        {
            row.Equipments.Add(new());
            places[i] = Kit.Box($"{row.SlotTypeOf(i)} slot", StandardIconHandler.Size, StandardIconHandler.Size)
                .With(row.Equipments[i]).Scaled(IconScale);
        }

        return Kit.Horizontal($"{type} row", Gap, places).With(row);
    }

    public void UpdateFrom(HeroData? hero)
    {
        if (hero is null)
        {
            Clear();
            return;
        }

        foreach ((int i, UiHeroEquipmentIcon icon) in Equipments.Index())
            icon.UpdateFrom(hero.Equipments.ElementAtOrDefault(Offset + i), SlotTypeOf(i), Offset + i);
    }

    public void Clear() => Equipments.ForEach(icon => icon.Clear());

    /// <summary>Marks the empty slots for which the inventory holds something.</summary>
    public void ShowEquippableItemIndicator(HeroSpec heroSpec)
    {
        foreach ((int i, UiHeroEquipmentIcon icon) in Equipments.Index()) icon.ShowEquippableItemIndicator(SlotTypeOf(i), heroSpec);
    }

    /// <summary>Marks the filled slots for which the inventory holds something better.</summary>
    public void ShowHasSuperiorCandidateMark() => Equipments.ForEach(icon => icon.ShowHasSuperiorCandidateMark());

    /// <summary>
    /// The index counts within the row, from 0 to 2, not over the hero's nine slots. Other frames
    /// stay on until ClearSelctedFrame is called.
    /// </summary>
    public void ShowSelectedFrame(int index) => Equipments[index].IconHandler.CheckControl.SetChecked(true);

    public void ClearSelctedFrame() => Equipments.ForEach(icon => icon.IconHandler.CheckControl.SetChecked(false));

    /// <summary>
    /// For the second place of the rune row, place 1 gives entry 3 + 1 = 4 of the table.
    /// </summary>
    private ItemSlotType SlotTypeOf(int place) => SharedConstants.HeroEquipmentSlotTypeInfo[Offset + place];
}
