namespace Quillmoor;

public static partial class Kit
{
    /// <summary>A bar that follows its <see cref="ProgressBar"/>, with an icon over its left end and a text in the middle.</summary>
    /// <param name="height">7 to 22.</param>
    public static SceneObject Gauge(string name, float x, float y, int width, int height, Color color, string icon = "", string text = "")
    {
        Sprite lost = Fill(Hue.Butter), fill = Fill(color);
        SceneObject made = new(name, x, y)
        {
            new Sprite { SpriteName = "gauge-trough", Width = width + 6, Height = height + 6 },
            new ProgressBar(),
            new Gauge { Fill = fill, Lost = lost },
            new SceneObject("Lost") { lost },
            new SceneObject("Fill") { fill },
            Text("Label", icon.Length > 0 ? height * .3f : 0, 0, Math.Max(15, (int)(height * .78f)), text, width - height * 2, outline: 2),
        };
        return icon.Length == 0 ? made : made.With(Picture("Icon", -width / 2f, 0, icon, (int)(height * 1.7f)));

        Sprite Fill(Color tint) => new() { SpriteName = "gauge-fill", Width = width, Height = height, Color = tint, FillAmount = 0 };
    }

    /// <summary>What the player owns of something: icon, number, and a plus if there is a place to get more.</summary>
    public static SceneObject Purse(string name, float x, float y, int width, string icon, Action? more = null, string text = "")
    {
        const int afterIcon = 34;
        int beforeEnd = more is null ? 12 : 36;
        SceneObject made = new(name, x, y) { new Sprite { SpriteName = "purse", Width = width + 6, Height = 40 } };
        made.With(Picture("Icon", 11 - width / 2f, 0, icon, 46),
            Text("Number", width / 2f - beforeEnd, 0, 23, text, width - afterIcon - beforeEnd, pivot: Pivot.Right, outline: 2));
        return more is null ? made : made.With(RoundButton("More", width / 2f - 16, 0, Tone.Leaf, "plus", more, size: 34));
    }

    /// <summary>Writes into a purse what something pays. A purse that gets nothing steps back behind the others.</summary>
    public static void Pay(Label purse, long amount)
    {
        const float emptyAlpha = .35f;
        purse.Text = $"{amount:#,##0}";
        purse.Owner.Parent!.Get<Sprite>()!.Alpha = amount > 0 ? 1 : emptyAlpha;
    }
}
