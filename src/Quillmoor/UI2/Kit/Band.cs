namespace Quillmoor;

/// <summary>What the strip with a word across an icon means by its colour.</summary>
public enum Band
{
    None,
    New,

    /// <summary>At work, or chosen already.</summary>
    InUse,

    /// <summary>Refuses.</summary>
    Locked,
}

internal static class Bands
{
    public static string SpriteName(this Band band) => band switch
    {
        Band.New => "band-new",
        Band.InUse => "band-use",
        Band.Locked => "band-locked",
        _ => "",
    };

    /// <summary>Writes the word on a strip that is a sprite with a label.</summary>
    public static void Show(this Band band, SceneObject strip, Label word, string text)
    {
        strip.Active = true;
        strip.Get<Sprite>()!.SpriteName = band.SpriteName();
        word.Text = text;
    }
}
