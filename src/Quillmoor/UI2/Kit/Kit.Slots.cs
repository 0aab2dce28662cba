namespace Quillmoor;

public static partial class Kit
{
    /// <summary>How much of a slot the picture in its frame takes.</summary>
    private const float PictureShare = .87f;

    /// <summary>A face goes on under its frame, which hides the edge of its picture.</summary>
    private const float FaceShare = .89f, FaceLift = .01f;

    /// <summary>A frame around a <see cref="UITexture"/>, for a face.</summary>
    public static SceneObject Portrait(string name, int size, int rarity = 0)
    {
        int inside = (int)(size * FaceShare);
        return Picture(name, $"slot-{rarity}", size).With(
            new SceneObject("Portrait", 0, size * FaceLift) { new UITexture { Width = inside, Height = inside } },
            Picture("Rim", $"frame-{rarity + 1}", size));
    }

    /// <summary>A square place for a thing or a person. Sizes are 78, 92, 104 and 128.</summary>
    /// <param name="rarity">0 to 5; below 0 the place is empty.</param>
    public static SceneObject Slot(string name, int size, int rarity = -1, string icon = "", int stars = 0, string level = "",
        string count = "", string job = "")
    {
        float half = size / 2f, band = size * .22f, jobInset = size * .11f, numberInset = size * .13f;
        int picture = Part(PictureShare);
        IconSlot slot = new() { Size = size, Frame = new() { Width = size, Height = size }, Picture = new() { Width = picture, Height = picture } };
        SceneObject made = new SceneObject(name) { slot.Frame, slot }.With(
            Picture("Icon", icon, Part(.66f)),
            new SceneObject("Picture") { slot.Picture },
            Picture("Veil", "white", Part(.88f), color: Hue.Night.WithAlpha(.55f)).Into(out slot.Veil).Hidden(),
            Picture("Band", width: Part(.94f), height: (int)band).At(0, size * .065f + band / 2 - half).Into(out slot.BandPicture)
                .With(Text("Label", (int)(band * .82f), width: Part(.84f), color: Hue.White, outline: 2).Into(out slot.BandLabel)),
            Picture("Stars", width: Part(1.08f), height: Part(.24f)).Into(out slot.Stars),
            Picture("Job", job, Part(.3f)).At(jobInset - half, half - jobInset),
            Corner("Level", half - numberInset, level),
            Corner("Count", numberInset - half, count).Into(out slot.Count),
            Picture("Ring", "slot-chosen", size + 22).Into(out slot.Ring).Hidden());
        slot.ShowRarity(rarity);
        slot.ShowStars(stars);
        slot.ShowBand(Band.None);
        return made;

        SceneObject Corner(string part, float height, string text) =>
            Text(part, Math.Max(17, Part(.19f)), text, width: Part(.62f), pivot: Pivot.Right, color: Hue.White, outline: 2.5f)
                .At(half - size * .04f, height);

        int Part(float share) => (int)MathF.Round(size * share);
    }
}
