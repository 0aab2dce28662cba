/*
 * Shows, under a title, either icons of the classes that can wear an item or one label that stands
 * for all of them. Build makes five icon slots and the label, Created sets the fixed texts, and
 * UpdateFrom chooses between icons and label and switches each slot on or off.
 */
namespace Quillmoor;

/// <summary>The classes of heroes that may wear an item.</summary>
public sealed class UiEquipableClassHelper : SceneComponent
{
    public const int Height = 72;

    private const int Slots = 5, Pitch = 30, IconSize = 30, TitleFont = 20;

    public enum Alignment { Left, Right, Center }

    public Label TitleLabel;
    public Sprite[] EquipableClasses;

    /// <summary>Stands for the icons when every class may.</summary>
    public Label AllEquipableLabel;
    /// <summary>
    /// Read by UpdateFrom, so a change shows only after the next call.
    /// </summary>
    public Alignment Align;

    public static SceneObject Build(string name, int width)
    {
        UiEquipableClassHelper helper = new() { Align = Alignment.Center, EquipableClasses = new Sprite[Slots] };
        SceneObject icons = Kit.Box("Classes", width, Height / 2);
        for (int i = 0; i < Slots; i++) icons.Add(Kit.Picture("Class", width: IconSize).Into(out helper.EquipableClasses[i]));
        icons.With(Kit.Text("All", TitleFont, width: width).Into(out helper.AllEquipableLabel));
        return Kit.Vertical(name, 0,
            Kit.Text("Title", TitleFont, width: width, height: Height / 2, color: Hue.Second).Into(out helper.TitleLabel),
            icons).With(helper);
    }

    public void UpdateFrom(ItemInstance targetItem)
    {
        List<ClassType> classes = EquippableClassProcedure.GetEquippableClassTypes(targetItem);
        // As many classes as there are slots counts as every class.
        bool isForAll = classes.Count >= EquipableClasses.Length;
        AllEquipableLabel.Owner.Active = isForAll;
        // Right alignment uses the last slots: 2 classes in 5 slots start at slot 3. The others
        // start at slot 0.
        int first = Align == Alignment.Right ? EquipableClasses.Length - classes.Count : 0;
        for (int slot = 0; slot < EquipableClasses.Length; slot++)
        {
            Sprite icon = EquipableClasses[slot];
            icon.Owner.Active = !isForAll && slot >= first && slot - first < classes.Count;
            if (!icon.Owner.Active) continue;
            icon.SpriteName = HeroClassIconImageNameProcedure.GetClassSpriteName(classes[slot - first]);
            // Spreads the icons in use evenly around 0: two classes land at -15 and 15, three at
            // -30, 0 and 30. The other alignments leave the positions alone.
            if (Align == Alignment.Center) icon.Owner.At((slot - (classes.Count - 1) / 2f) * Pitch, 0);
        }
    }

    protected override void Created()
    {
        TitleLabel.Text = ConstString.UI_EquipableClass_Title;
        AllEquipableLabel.Text = Game.HeroClassTypeNameLang.FindByName("All");
    }
}
