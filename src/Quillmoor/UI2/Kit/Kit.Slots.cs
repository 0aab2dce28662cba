namespace Quillmoor;

public static partial class Kit
{
    /// <summary>A frame around a <see cref="UITexture"/>, for the face of a player.</summary>
    public static SceneObject Portrait(string name, int size)
    {
        int inside = (int)(size * .87f);
        return Slot(name, 0, 0, size, rarity: 0).With(new SceneObject("Portrait") { new UITexture { Width = inside, Height = inside } });
    }

    /// <summary>A square place for a thing or a person. Sizes are 78, 92, 104 and 128.</summary>
    /// <param name="rarity">0 to 5; below 0 the place is empty.</param>
    public static SceneObject Slot(string name, float x, float y, int size, int rarity = -1, string icon = "", int stars = 0, string level = "",
        string count = "", string job = "")
    {
        float half = size / 2f, band = size * .22f;
        IconSlot slot =
            new() { Size = size, Frame = new() { Width = size, Height = size }, Picture = new() { Width = Part(.87f), Height = Part(.87f) } };
        SceneObject made = new SceneObject(name, x, y) { slot.Frame, slot }.With(
            Picture("Icon", 0, 0, icon, Part(.66f)).Into(out slot.Icon),
            new SceneObject("Picture") { slot.Picture },
            Picture("Veil", 0, 0, "white", Part(.88f), color: Hue.Night.WithAlpha(.55f)).Into(out slot.Veil).Hidden(),
            Picture("Band", 0, size * .065f + band / 2 - half, "", Part(.94f), (int)band).Into(out slot.BandPicture)
                .With(Text("Label", 0, 0, (int)(band * .82f), "", Part(.84f), color: Hue.White, outline: 2).Into(out slot.BandLabel)),
            Picture("Stars", 0, 0, "", Part(1.08f), Part(.24f)).Into(out slot.Stars),
            Picture("Job", size * .11f - half, half - size * .11f, job, Part(.3f)).Into(out slot.Job),
            Corner("Level", half - size * .13f, level).Into(out slot.Level),
            Corner("Count", size * .13f - half, count).Into(out slot.Count),
            Picture("Ring", 0, 0, "slot-chosen", size + 22).Into(out slot.Ring).Hidden());
        slot.ShowRarity(rarity);
        slot.ShowStars(stars);
        slot.ShowBand(Band.None);
        return made;

        SceneObject Corner(string part, float height, string text) =>
            Text(part, half - size * .04f, height, Math.Max(17, Part(.19f)), text, Part(.62f),
            pivot: Pivot.Right, color: Hue.White, outline: 2.5f);

        int Part(float share) => (int)MathF.Round(size * share);
    }
}
