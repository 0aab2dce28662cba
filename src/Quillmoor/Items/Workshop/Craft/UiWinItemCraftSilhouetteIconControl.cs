/*
 * Draws the product's shadow on an empty slot, with up to two class marks or one word for all
 * classes in the corner. Build creates the texture, the two marks and the label in overlapping
 * places. Init then fills either the marks or the label and blanks the other, so the control can
 * be used again for the next recipe.
 */
namespace Quillmoor;

/// <summary>The shadow of what a recipe makes, and who can wear it.</summary>
public sealed class UiWinItemCraftSilhouetteIconControl : SceneComponent
{
    private const int Size = SmithyKit.IconSize, PictureSize = 84, MarkSize = 32;

    public UITexture MainItemIconTexture;
    public Sprite[] ClassIcons = new Sprite[2];
    public Label ClassAllLabel;

    /// <summary>
    /// Made on first use, because Build assigns the texture only after the constructor has run.
    /// </summary>
    private StandardIconItemIconTextureControl ItemIconControl => field ??= new(MainItemIconTexture);

    public static SceneObject Build()
    {
        // Half the slot less half the mark would sit flush with the edge; the added 4 lets the
        // mark stand out a little.
        const float corner = (Size - MarkSize) / 2f + 4;
        UiWinItemCraftSilhouetteIconControl shadow = new();
        shadow.MainItemIconTexture = new() { Width = PictureSize, Height = PictureSize, Color = Hue.Plum };
        return Kit.Picture("Silhouette", "slot-empty", Size).With(shadow).With(
            new SceneObject("Picture") { shadow.MainItemIconTexture },
            Kit.Picture("Class", width: MarkSize).At(-corner, corner).Into(out shadow.ClassIcons[0]),
            Kit.Picture("Class", width: MarkSize).At(MarkSize - corner, corner).Into(out shadow.ClassIcons[1]),
            Kit.Text("All", 21, width: Size, pivot: Pivot.Left, outline: 3).At(-Size / 2f, corner).Into(out shadow.ClassAllLabel));
    }

    /// <param name="product">The first of those that the recipe can make.</param>
    public void Init(ItemCraftSpec spec, ItemGenBaseSpec product)
    {
        List<ClassType> classes = [product.UseClass2, product.UseClass1];
        bool isForAll = classes.Contains(ClassType.All);
        // For all classes the list is emptied, so both marks go blank. Otherwise unused places
        // drop out: with UseClass2 invalid, UseClass1 moves to the first mark and the second stays
        // blank.
        classes.RemoveAll(type => isForAll || type == ClassType.Invalid);
        ClassAllLabel.Text = isForAll ? ConstString.UI_Filtering_All : "";
        foreach ((int place, Sprite icon) in ClassIcons.Index())
            icon.SpriteName = place < classes.Count ? HeroClassIconImageNameProcedure.GetClassSpriteName(classes[place]) : "";
        ItemIconControl.Set(spec.TargetSilhouetteIconName);
    }
}
