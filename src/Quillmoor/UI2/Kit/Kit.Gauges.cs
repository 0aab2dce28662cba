namespace Quillmoor;

public static partial class Kit
{
    /// <summary>A bar that follows its <see cref="ProgressBar"/>, with an icon over its left end and a text in the middle.</summary>
    /// <param name="height">7 to 22.</param>
    public static SceneObject Gauge(string name, int width, int height, Color color, string icon = "", string text = "")
    {
        Sprite lost = Fill(Hue.Butter), fill = Fill(color);
        SceneObject made = new(name)
        {
            new Sprite { SpriteName = "gauge-trough", Width = width + InkWidth * 2, Height = height + InkWidth * 2 },
            new ProgressBar(),
            new Gauge { Fill = fill, Lost = lost },
            new SceneObject("Lost") { lost },
            new SceneObject("Fill") { fill },
            Text("Label", Math.Max(15, (int)(height * .78f)), text, width: width - height * 2, outline: 2).At(icon.Length > 0 ? height * .3f : 0, 0),
        };
        return icon.Length == 0 ? made : made.With(Picture("Icon", icon, (int)(height * 1.7f)).At(-width / 2f, 0));

        Sprite Fill(Color tint) => new() { SpriteName = "gauge-fill", Width = width, Height = height, Color = tint, FillAmount = 0 };
    }

    /// <summary>What the player owns of something: icon, number, and a plus if there is a place to get more.</summary>
    public static SceneObject Purse(string name, int width, string icon, Action? more = null, string text = "")
    {
        const int height = 34, afterIcon = 34;
        int beforeEnd = more is null ? 12 : 36;
        SceneObject made = new(name) { new Sprite { SpriteName = "purse", Width = width + InkWidth * 2, Height = height + InkWidth * 2 } };
        made.With(Picture("Icon", icon, 46).At(11 - width / 2f, 0),
            Text("Number", 23, text, width: width - afterIcon - beforeEnd, pivot: Pivot.Right, outline: 2).At(width / 2f - beforeEnd, 0));
        return more is null ? made : made.With(RoundButton("More", Tone.Leaf, "plus", more, size: height).At(width / 2f - 16, 0));
    }

    /// <summary>Writes into a purse what something pays. A purse that gets nothing steps back behind the others.</summary>
    public static void Pay(Label purse, long amount)
    {
        const float emptyAlpha = .35f;
        purse.Text = $"{amount:#,##0}";
        purse.Owner.Parent!.Get<Sprite>()!.Alpha = amount > 0 ? 1 : emptyAlpha;
    }
}
